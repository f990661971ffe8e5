import type { ConfirmedAddress } from '../../domain/records/places';
import { updateUserCurrentGeolocation_SUCCESS } from '../../store/actions/geolocation';
import { visitSandbox } from '../../testing/visitSandbox';

const DOWNTOWN = { latitude: 41.8837, longitude: -87.6324 };

async function withConfirmedPlace(isV2ValidateDelivery = false) {
  const visit = await visitSandbox({ config: { isV2ValidateDelivery } });
  const { dispatch, endpoints } = visit;
  const { placeId, streetNumber, street, city, state, zipCode } = await dispatch(
    endpoints.getPlaceLocationDetails.initiate(DOWNTOWN),
  ).unwrap();
  const address = { addressLine1: ` ${streetNumber} ${street.toUpperCase()} `, city, state, zipCode };
  const validate = (changes?: Partial<ConfirmedAddress>) =>
    dispatch(endpoints.validateDeliveryLocationDetails.initiate({ placeId, address: { ...address, ...changes } }));
  return { ...visit, validate };
}

describe('a confirmed delivery address', () => {
  test.each([
    ['GET', false],
    ['POST', true],
  ])('that is checked by %s is stored, and the restaurant that delivers there is selected', async (method, isV2) => {
    const { validate, getState, statusesOf } = await withConfirmedPlace(isV2);
    const { deliveryLocation } = await validate().unwrap();

    expect(statusesOf(`${method} /delivery-location`)).toEqual([200, 200]);
    expect(getState().userData.deliveryAddress).toMatchObject({
      stateCode: 'IL',
      country: 'US',
      lat: expect.any(Number),
    });
    expect(getState().userData.store?.storeId).toBe(String(deliveryLocation?.storePickUpLocation?.id));
  });

  test('that differs from the selected place is neither checked nor stored', async () => {
    const { validate, getState, statusesOf } = await withConfirmedPlace();

    expect((await validate({ addressLine1: '1 Other Road' }).unwrap()).deliveryLocation).toBeUndefined();
    expect(statusesOf('GET /delivery-location')).toHaveLength(1);
    expect(getState().userData.deliveryAddress).toEqual({});
  });

  test.each([
    ['cannot be loaded', 'GET /stores/', { status: 500 }, 500],
    [
      'is missing in the response',
      'GET /delivery-location',
      { status: 200, body: { isInDeliveryZone: true } },
      'CUSTOM_ERROR',
    ],
  ])('isn’t stored if the restaurant that delivers there %s', async (_, route, fault, status) => {
    const { sandbox, validate, getState } = await withConfirmedPlace();
    sandbox.faults.add(route, fault);

    expect((await validate()).error).toMatchObject({ status });
    expect(getState().userData.deliveryAddress).toEqual({});
  });
});

test.each([
  ['in the ocean', { latitude: 0, longitude: 0 }, 'No results found'],
  ['outside the zone', DOWNTOWN, 'Selected location is not in delivery zone.'],
])('the app can’t deliver to a position %s', async (_, position, error) => {
  const { sandbox, dispatch, endpoints } = await visitSandbox();
  sandbox.faults.add('GET /delivery-location', { status: 200, body: { isInDeliveryZone: false } });
  expect((await dispatch(endpoints.getPlaceLocationDetails.initiate(position))).error).toEqual({
    status: 'FETCH_ERROR',
    error,
  });
});

test('a place without a street takes no house number from the search, so that the customer can type the whole line', async () => {
  const { sandbox, dispatch, endpoints } = await visitSandbox();
  const result = {
    geometry: { location: { lat: DOWNTOWN.latitude, lng: DOWNTOWN.longitude } },
    address_components: [],
  };
  sandbox.faults.add('GET /maps/api/place/details', { status: 200, body: { status: 'OK', result } });
  const search = { placeId: 'plaza', searchedAddress: '77 Lake Plaza Chicago, IL, USA' };
  expect(await dispatch(endpoints.getPlaceLocationDetails.initiate(search)).unwrap()).toMatchObject({
    streetNumber: '',
    street: '',
  });
});

test('a typed address lists the restaurants around it, and an unknown one empties the list', async () => {
  const { dispatch, endpoints, getState } = await visitSandbox();
  await dispatch(endpoints.getPlaceLocation.initiate({ address: 'Chicago' })).unwrap();
  expect(getState().storeData.storeList).not.toEqual([]);

  const { error } = await dispatch(endpoints.getPlaceLocation.initiate({ address: 'Atlantis' }));
  expect(error).toEqual({ status: 'CUSTOM_ERROR', error: 'Invalid location.' });
  expect(getState().storeData.storeList).toEqual([]);
});

const DENVER = { latitude: 39.7392, longitude: -104.9903 };

test.each([
  ['Broadway', 'in Denver', DENVER, 'Denver'],
  ['Broadway', 'in Chicago', DOWNTOWN, 'Chicago'],
  ['Broadway', 'far from both', { latitude: 0, longitude: 0 }, 'Chicago'],
  ['Broadway', 'anywhere', undefined, 'Chicago'],
  ['Chicago', 'in Denver', DENVER, 'Chicago'],
  ['60614', 'in Denver', DENVER, 'Chicago'],
])(
  '"%s", searched with the phone %s, lists the restaurants around the right one',
  async (address, _, position, city) => {
    const { dispatch, endpoints, getState } = await visitSandbox();
    if (position) dispatch(updateUserCurrentGeolocation_SUCCESS(position));
    await dispatch(endpoints.getPlaceLocation.initiate({ address })).unwrap();
    expect(getState().storeData.storeList[0]?.contactDetails?.city).toBe(city);
  },
);

test('if the map service is overloaded or rejects the key, the place doesn’t count as unknown', async () => {
  const { sandbox, dispatch, endpoints, getState } = await visitSandbox();
  const body = { results: [], predictions: [], status: 'OVER_QUERY_LIMIT' };
  sandbox.faults.add('GET /maps/api', { status: 200, body, times: 3 });
  const failed = { status: 'CUSTOM_ERROR', data: body };

  expect((await dispatch(endpoints.getPlaceLocation.initiate({ address: 'Chicago' }))).error).toEqual(failed);
  expect((await dispatch(endpoints.getSearchedPlaceSuggestions.initiate('Chicago'))).error).toEqual(failed);
  expect((await dispatch(endpoints.validateZipcodeWithGoogleApi.initiate({ zipCode: '60601' }))).error).toEqual(failed);
  const { isStoreSearchEmpty, isPlaceSearchEmpty, hasStoreSearchFailed } = getState().geolocation;
  expect([isStoreSearchEmpty, isPlaceSearchEmpty, hasStoreSearchFailed]).toEqual([false, false, true]);
});
