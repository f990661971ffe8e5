import { EOrderOption, EPickUpOptions } from '../domain/enums/orders';
import type { CheckoutState } from '../store/state/checkout';
import { aState } from '../testing/aState';
import { aStore } from '../testing/builders';
import { coreSelect } from './coreSelect';

const { checkout } = coreSelect;
const at = (time: string, day = '03') => `2024-06-${day}T${time}:00-05:00`;
const slots = [at('12:00'), at('12:15'), at('23:30'), at('12:00', '04')];
const stateWith = (fields: Partial<CheckoutState>) =>
  aState({
    userData: { store: aStore() },
    checkout: { timeslots: { [EOrderOption.PICKUP]: { times: slots } }, ...fields },
  });

beforeEach(() => jest.useFakeTimers({ now: new Date(at('12:05')) }));
afterEach(() => jest.useRealTimers());

test.each([
  [at('12:15'), slots.slice(1)],
  [at('12:10'), [at('12:10'), ...slots.slice(1)]],
  ['', slots],
])('with the next pickup at %p, the offered times begin there', (nextAvailableTimeslot, offered) => {
  const deliveryAddress = { addressLine1: '1 Elm', city: 'Chicago', state: 'IL' };
  const timeslots = { [EOrderOption.PICKUP]: { times: slots }, [EOrderOption.DELIVERY]: { times: slots } };
  const pickup = stateWith({ nextAvailableTimeslot, timeslots });
  const delivery = { ...pickup, userData: aState({ userData: { deliveryAddress } }).userData };
  expect(checkout.restaurantTimes(pickup)).toEqual(offered);
  expect(checkout.restaurantTimes(delivery)).toEqual(slots);
});

test("when the order's time has passed, the next offered time takes its place", () => {
  const state = stateWith({ fulfillmentTime: at('12:15') });
  expect(checkout.pricingTime(state)).toBe(at('12:15'));

  jest.setSystemTime(new Date(at('12:15')));
  expect(checkout.pricingTime(state)).toBe(at('23:30'));

  jest.setSystemTime(new Date(at('13:00', '04')));
  expect(checkout.pricingTime(state)).toBe('ASAP');
});

test('a pickup option must be enabled and a service of the store', () => {
  const { STALL, PATIO, PICKUP, CARRY_OUT } = EPickUpOptions;
  const services = [PICKUP, STALL, CARRY_OUT].map((serviceType) => ({ serviceType }));
  const pickupOptions = [STALL, PATIO, PICKUP].map((serviceType) => ({ serviceType, enabled: true }));
  const state = aState({
    userData: { store: aStore({ services, features: { hasStall: true } }) },
    checkout: { pickupOptions: [...pickupOptions, { serviceType: CARRY_OUT }] },
  });

  expect(checkout.restaurantPickUpOptions(state)).toMatchObject([
    { serviceType: STALL, featureFlag: true },
    { serviceType: PICKUP, featureFlag: false },
  ]);
});
