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
  [at('12:15'), true, true, slots.slice(1)],
  [at('12:10'), true, false, [at('12:10'), ...slots.slice(1)]],
  ['', true, true, ['ASAP', ...slots]],
  [at('12:15'), false, false, slots],
])('times with the next slot at %p (shown first: %p, ASAP: %p)', (nextAvailableTimeslot, isFirst, isAsap, offered) => {
  expect(checkout.times(isFirst, isAsap)(stateWith({ nextAvailableTimeslot }))).toEqual(offered);
});

test('pickup slots do not count for a delivery', () => {
  const deliveryAddress = { addressLine1: '1 Elm', city: 'Chicago', state: 'IL' };
  const state = { ...stateWith({}), userData: aState({ userData: { deliveryAddress } }).userData };
  expect(checkout.hasAvailableTimeForOrder(false, true)(state)).toBe(true);
  expect(checkout.hasAvailableTimeForOrder(false, false)(state)).toBe(false);
});

test("the chosen time and the slots of its day, by the store's calendar, run out as time passes", () => {
  const state = stateWith({ fulfillmentTime: at('12:15') });
  expect(checkout.timeslots(false)(state)).toEqual([at('12:15'), at('23:30')]);
  expect(checkout.isFulfillmentTimeStillAvailableForOrdering(state)).toBe(true);

  jest.setSystemTime(new Date(at('23:30')));
  expect(checkout.timeslots(false)(state)).toBeUndefined();
  expect(checkout.isFulfillmentTimeStillAvailableForOrdering(state)).toBe(false);
});

test.each([
  ['ASAP', false],
  ['2024-06-03T17:00:00Z', true],
])('%s stays orderable after the delivery ASAP time (which it is: %p)', (fulfillmentTime, isDeliveryAsap) => {
  const state = stateWith({ fulfillmentTime, deliveryAsapTime: at('12:00') });
  expect(checkout.isFulfillmentTimeStillAvailableForOrdering(state)).toBe(true);
  expect(checkout.isDeliveryAsapSelected(state)).toBe(isDeliveryAsap);
});

test('a pickup option must be enabled and a service of the store', () => {
  const { STALL, PATIO, PICKUP, CARRY_OUT } = EPickUpOptions;
  const services = [PICKUP, STALL, CARRY_OUT].map((serviceType) => ({ serviceType }));
  const pickupOptions = [STALL, PATIO, PICKUP].map((serviceType) => ({ serviceType, enabled: true }));
  const state = aState({
    userData: { store: aStore({ services, features: { hasStall: true } }) },
    checkout: { pickupOptions: [...pickupOptions, { serviceType: CARRY_OUT }] },
  });

  expect(checkout.availablePickUpOptions(state)).toMatchObject([
    { serviceType: STALL, featureFlag: true },
    { serviceType: PICKUP, featureFlag: false },
  ]);
});
