import { houseNumberIn, withTypedHouseNumber } from './houseNumber';

test.each`
  typed                        | street                   | houseNumber
  ${'77 w madison'}            | ${'West Madison Street'} | ${'77'}
  ${' 77, West Madison'}       | ${'West Madison Street'} | ${'77'}
  ${'12B Elm St'}              | ${'Elm Street'}          | ${'12B'}
  ${'123 1/2 Elm St'}          | ${'Elm Street'}          | ${'123 1/2'}
  ${'N88W16621 Appleton Ave'}  | ${'Appleton Avenue'}     | ${'N88W16621'}
  ${'37-12 74th St'}           | ${'74th Street'}         | ${'37-12'}
  ${'42 42nd Street'}          | ${'West 42nd Street'}    | ${'42'}
  ${'350 5 ave'}               | ${'5th Avenue'}          | ${'350'}
  ${'34500 us-12'}             | ${'US-12'}               | ${'34500'}
  ${'US-12 Lake Zurich'}       | ${'US-12'}               | ${''}
  ${'42nd Street'}             | ${'West 42nd Street'}    | ${''}
  ${'42 street'}               | ${'West 42nd Street'}    | ${''}
  ${'5th Avenue'}              | ${'Fifth Avenue'}        | ${''}
  ${'West Madison Street 606'} | ${'West Madison Street'} | ${''}
  ${'77'}                      | ${'West Madison Street'} | ${''}
`('"$typed" in $street has the house number "$houseNumber"', ({ typed, street, houseNumber }) => {
  expect(houseNumberIn(typed, street)).toBe(houseNumber);
});

test.each([
  ['12 lakef', 'Lakefront Trail Chicago, IL, USA', '12 Lakefront Trail Chicago, IL, USA'],
  ['7 w madi', '77 West Madison Street Chicago, IL, USA', '77 West Madison Street Chicago, IL, USA'],
  ['34500 us-12', 'US-12 Lake Zurich, IL, USA', '34500 US-12 Lake Zurich, IL, USA'],
  ['42nd st', 'West 42nd Street New York, NY, USA', 'West 42nd Street New York, NY, USA'],
])('the suggestion for "%s", %s, is searched as %s', (typed, suggestion, searched) => {
  expect(withTypedHouseNumber(suggestion, typed)).toBe(searched);
});
