import { aState } from '@corvane/core/testing';
import { selectInEachBrand, switchedOn } from '../../../testing/selectInEachBrand';
import { aStoreOpen, chicago, freezeClockAt, THU, WED } from '../../../testing/storeHours';

const brands = selectInEachBrand();
const { Mervos, ZAQ } = brands;

const FUTURE_ORDERS = switchedOn('showFutureOrder');
const deliveryAddress = { addressLine1: '77 W Madison', city: 'Chicago', state: 'Illinois' };

afterEach(() => jest.useRealTimers());

test.each([
  ['Mervos', {}, false],
  ['Mervos', { remoteConfig: FUTURE_ORDERS }, true],
  ['ZAQ', {}, true],
  ['ZAQ', { remoteConfig: FUTURE_ORDERS }, false],
  ['Nobix', { checkout: { deliveryEnabled: true } }, false],
  ['Nobix', { checkout: { pickupTimeslotsEnabled: true } }, true],
  ['Nobix', { checkout: { pickupTimeslotsEnabled: true }, userData: { deliveryAddress } }, false],
  ['Nobix', { checkout: { deliveryEnabled: true }, userData: { deliveryAddress } }, true],
] as const)('%s with %j has time slots: %s', (brand, changes, hasSlots) => {
  expect(brands[brand].checkout.getBrandsWithTimeSlots(aState(changes))).toBe(hasSlots);
});

test.each([
  ['later that evening, which in UTC is tomorrow', `${WED} 21:30`, 15, { isToday: true, asapSlotTimeDiff: 210 }],
  ['past', `${WED} 17:50`, 15, { isToday: true, asapSlotTimeDiff: -10 }],
  ['tomorrow', `${THU} 00:10`, 15, { isToday: false, asapSlotTimeDiff: 0 }],
  ['at a store without preparation time', `${WED} 18:30`, 0, { isToday: false, asapSlotTimeDiff: 0 }],
])('seen from 18:00, a time that is %s', (_, time, prepTime, expected) => {
  const store = aStoreOpen('10:00-22:00', { additionalFeatures: { prepTime } });
  const state = aState({ userData: { store }, checkout: { fulfillmentTime: chicago(time) } });

  expect(ZAQ.checkout.isFutureTimeAvailable(state, chicago(`${WED} 18:00`))).toEqual(expected);
});

test('the next slot counts as "as soon as possible" only while the store is open', () => {
  const nextAvailableTimeslot = chicago(`${WED} 10:15`);
  const choosing = (fulfillmentTime: string) =>
    aState({ userData: { store: aStoreOpen('10:00-22:00') }, checkout: { fulfillmentTime, nextAvailableTimeslot } });
  const states = ['ASAP', '', `${WED}T10:15:00-05:00`, chicago(`${WED} 12:00`)].map(choosing);

  freezeClockAt(`${WED} 09:00`);
  expect(states.map(Mervos.checkout.isAsapSelected)).toEqual([true, true, false, false]);
  freezeClockAt(`${WED} 10:01`);
  expect(states.map(Mervos.checkout.isAsapSelected)).toEqual([true, true, true, false]);
});
