/*
 * Checks when customers choose from time slots, and how the clock, the opening hours and the
 * listed times lead to an order's time and status. The selectors read the current time, so most
 * tests freeze the clock and give all times in the restaurant's zone.
 */
import { aState } from '@corvane/core/testing';
import { selectInEachBrand, switchedOn } from '../../../testing/selectInEachBrand';
import { aStoreOpen, freezeClockAt, fromChicagoTime, WED } from '../../../testing/storeHours';

const brands = selectInEachBrand();

const FUTURE_ORDERS = switchedOn('showFutureOrder');
const deliveryAddress = { addressLine1: '77 W Madison', city: 'Chicago', state: 'Illinois' };

// Without this, a frozen clock would carry over into the next test.
afterEach(() => jest.useRealTimers());

// ZAQ has slots in both of its rows, while Mervos depends on the flag. Nobix has a separate switch
// for pickup and delivery, and a delivery address makes the order a delivery, so the pickup switch
// no longer counts.
test.each([
  ['Mervos', {}, false],
  ['Mervos', { remoteConfig: FUTURE_ORDERS }, true],
  ['ZAQ', {}, true],
  ['ZAQ', { remoteConfig: FUTURE_ORDERS }, true],
  ['Nobix', { checkout: { deliveryEnabled: true } }, false],
  ['Nobix', { checkout: { pickupTimeslotsEnabled: true } }, true],
  ['Nobix', { checkout: { pickupTimeslotsEnabled: true }, userData: { deliveryAddress } }, false],
  ['Nobix', { checkout: { deliveryEnabled: true }, userData: { deliveryAddress } }, true],
  ['Nobix', { remoteConfig: FUTURE_ORDERS, checkout: { pickupTimeslotsEnabled: true } }, true],
] as const)('%s with %j has time slots: %s', (brand, changes, hasSlots) => {
  expect(brands[brand].checkout.usesTimeSlots(aState(changes))).toBe(hasSlots);
});

// At 09:00 the slot at 12:15 isn't soon, so Mervos leaves it out and starts at 12:30, while ZAQ
// keeps it. Nobix adds 15 minutes of preparation to the clock: at 12:25 its times start at 12:40,
// so the chosen 12:30 is lost. At 22:30 no times are left today.
test.each`
  brand       | now        | scheduled  | status         | first
  ${'Mervos'} | ${'12:00'} | ${'ASAP'}  | ${'asap'}      | ${'12:15'}
  ${'Mervos'} | ${'09:00'} | ${'ASAP'}  | ${'missing'}   | ${'12:30'}
  ${'ZAQ'}    | ${'09:00'} | ${'ASAP'}  | ${'missing'}   | ${'12:15'}
  ${'Nobix'}  | ${'12:00'} | ${'ASAP'}  | ${'asap'}      | ${'12:15'}
  ${'Nobix'}  | ${'12:00'} | ${'12:30'} | ${'scheduled'} | ${'12:15'}
  ${'Nobix'}  | ${'12:25'} | ${'12:30'} | ${'lost'}      | ${'12:40'}
  ${'Nobix'}  | ${'22:30'} | ${'ASAP'}  | ${'missing'}   | ${undefined}
`('a $brand pickup at $now for $scheduled is $status, and the times start at $first', (row) => {
  freezeClockAt(`${WED} ${row.now}`);
  const times = ['12:15', '12:30', '12:45'].map((time) => fromChicagoTime(`${WED} ${time}`));
  // Nobix gets no `timeslots`, because its app calculates the times from the opening hours. Mervos
  // needs the flag, or its slots would be ignored.
  const state = aState({
    userData: { store: aStoreOpen('10:00-22:00', { additionalFeatures: { prepTime: 15 } }) },
    remoteConfig: row.brand === 'Mervos' ? FUTURE_ORDERS : {},
    checkout: {
      fulfillmentTime: row.scheduled === 'ASAP' ? 'ASAP' : fromChicagoTime(`${WED} ${row.scheduled}`),
      ...(row.brand !== 'Nobix' && { timeslots: { PICKUP: { times } } }),
    },
  });
  const { checkout } = brands[row.brand as keyof typeof brands];

  expect(checkout.orderTime(state).status).toBe(row.status);
  expect(checkout.times(state)[0]).toBe(row.first && fromChicagoTime(`${WED} ${row.first}`));
  expect(checkout.isOrderTimeValid(state)).toBe(['asap', 'scheduled'].includes(row.status));
});

test('the times on the day of the order end with the restaurant’s day, even if it is another day on the phone', () => {
  freezeClockAt(`${WED} 12:00`);
  // In Chicago, 21:45 is still Wednesday, but in UTC it is already Thursday. A day taken from
  // another zone could drop this time or let in the next morning's.
  const times = [`${WED} 12:15`, `${WED} 21:45`, '2026-06-11 09:00'].map(fromChicagoTime);
  const state = aState({
    userData: { store: aStoreOpen('08:00-22:00') },
    checkout: { timeslots: { PICKUP: { times } } },
  });
  const { checkout } = brands.ZAQ;

  expect(checkout.times(state)).toEqual(times);
  expect(checkout.timeslots(state)).toEqual(times.slice(0, 2));
});

// A list with only past times must count as unknown, not as empty. An empty list would mean that
// no slot is free and rule out ASAP, while an unknown one lets the opening hours decide, and 12:00
// is within them.
test.each(['Mervos', 'ZAQ'] as const)('a %s restaurant whose times are a week old does not look closed', (brand) => {
  const state = aState({
    userData: { store: aStoreOpen('08:00-22:00') },
    remoteConfig: FUTURE_ORDERS,
    checkout: { timeslots: { PICKUP: { times: [fromChicagoTime('2026-06-03 12:15')] } } },
  });
  freezeClockAt(`${WED} 12:00`);
  expect(brands[brand].user.closedReason(state)).toBeUndefined();
  expect(brands[brand].checkout.orderTime(state).status).toBe('asap');
});
