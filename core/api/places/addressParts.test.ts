import type { MapsPlace } from '../../domain/records/places';
import { addressPartsOf, isAddressOfPlace } from './addressParts';

const placeWith = (...parts: [name: string, ...types: string[]][]): MapsPlace => ({
  address_components: parts.map(([name, ...types]) => ({ long_name: name, short_name: name, types })),
});

test('a territory, which has no states, is its own state', () => {
  expect(addressPartsOf(placeWith(['Guam', 'country', 'political']))).toMatchObject({
    state: 'Guam',
    stateCode: 'Guam',
  });
});

test.each([
  ['12 Lakefront Trail', true],
  ['Lakefront Trail, rear entrance', true],
  ['12 Lake Street', false],
])('on a street without known house numbers, "%s" is an address of the place: %s', (addressLine1, isOfPlace) => {
  const place = placeWith(['Lakefront Trail', 'route'], ['Illinois', 'administrative_area_level_1', 'political']);
  const address = { addressLine1, city: 'Chicago', state: 'Illinois', zipCode: '60605' };
  expect(isAddressOfPlace(address, place)).toBe(isOfPlace);
});
