import { aStore } from '../../testing/builders';
import { calculateDistance, isSelectedStoreNearest } from './storeDistance';

const customer = { latitude: 40, longitude: -90 };
const storeAt = (latitude: number) => aStore({ contactDetails: { latitude, longitude: -90 } });

test.each([
  [customer, 0],
  [{ latitude: 41, longitude: -90 }, 69.0933],
  [{ latitude: 40, longitude: -89 }, 52.9283],
])('the distance to %j is %d miles', (position, miles) => {
  expect(calculateDistance(customer, position)).toBeCloseTo(miles, 4);
});

test.each([
  ['no other store', storeAt(42), [], true],
  ['a closer store', storeAt(42), [storeAt(43), storeAt(41)], false],
  ['a store just as far', storeAt(42), [storeAt(42)], true],
  ['no position of its own', storeAt(0), [storeAt(41)], true],
])('the chosen store is the nearest or not, with %s', (_, currentSelectedStore, nearbyStores, isNearest) => {
  const question = { nearbyStores, currentSelectedStore, userLatestCoordinates: customer };
  expect(isSelectedStoreNearest(question)).toBe(isNearest);
});
