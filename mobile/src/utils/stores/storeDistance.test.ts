/*
 * Checks the distance in miles between two positions, and whether the chosen store counts as the
 * customer's nearest. All the stores share the customer's longitude, so a store's latitude alone
 * decides how far away it is.
 */
import { aStore } from '@corvane/core/testing';
import { calculateDistance, isSelectedStoreNearest } from './storeDistance';

const customer = { latitude: 40, longitude: -90 };
const storeAt = (latitude: number, orderAheadAvailable = true) =>
  aStore({ contactDetails: { latitude, longitude: -90 }, orderAheadAvailable });

// One degree north is about 69.09 miles. One degree east is shorter, because meridians converge:
// at latitude 40, 69.09 × cos 40° is about 52.93.
test.each([
  [customer, 0],
  [{ latitude: 41, longitude: -90 }, 69.0933],
  [{ latitude: 40, longitude: -89 }, 52.9283],
])('the way to %j is %d miles', (position, miles) => {
  expect(calculateDistance(customer, position)).toBeCloseTo(miles, 4);
});

// Latitude 0 stands for an unknown position. In the last row, the store at 49 is only there to
// take orders: it makes the closer store at 41 count, although that one takes none.
test.each([
  ['no other store', storeAt(42), [], false, true],
  ['a closer store', storeAt(42), [storeAt(43), storeAt(41, false)], false, false],
  ['a store just as far', storeAt(42), [storeAt(42)], false, true],
  ['no position of its own', storeAt(0), [storeAt(41)], false, true],
  ['a closer store, where none takes orders', storeAt(42), [storeAt(41, false)], true, true],
  ['a closer store, where a far one takes orders', storeAt(42), [storeAt(41, false), storeAt(49)], true, false],
])(
  'whether the chosen store is the nearest with %s',
  (_, currentSelectedStore, nearbyStores, checksOrdering, isNearest) => {
    const question = { nearbyStores, currentSelectedStore, shouldCheckNearbyOnlineOrderingAvailable: checksOrdering };
    expect(isSelectedStoreNearest({ ...question, userLatestCoordinates: customer })).toBe(isNearest);
  },
);
