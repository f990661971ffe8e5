import { visitSandbox } from '../../testing/visitSandbox';

const place = { lat: 41.8837, long: -87.6324 };

test('a search that fails with 404 returns an empty list', async () => {
  const { sandbox, dispatch, endpoints } = await visitSandbox();
  sandbox.faults.add('GET /stores', { status: 404, times: 4 });
  sandbox.faults.add('POST /stores/location/search', { status: 404 });
  sandbox.faults.add('GET /delivery-location', { status: 404 });

  const none = { locations: [] };
  expect(await dispatch(endpoints.getStoreList.initiate(place)).unwrap()).toEqual(none);
  expect(await dispatch(endpoints.getStoresNearby.initiate(place)).unwrap()).toEqual(none);
  expect(await dispatch(endpoints.getViewMoreStoreList.initiate({ ...place, page: 1 })).unwrap()).toEqual(none);
  expect(await dispatch(endpoints.getPlaceLocation.initiate({ address: 'Chicago' })).unwrap()).toMatchObject({
    storeData: [],
  });
  const body = { query: { locationId: ['1001'] }, page: 0, size: 1 };
  expect(await dispatch(endpoints.getSearchLocation.initiate({ body })).unwrap()).toEqual([]);
  const delivery = endpoints.getPlaceLocationDetails.initiate({ latitude: place.lat, longitude: place.long });
  expect((await dispatch(delivery)).error).toMatchObject({ error: 'Selected location is not in delivery zone.' });
});

test('a search whose response has no list returns an empty list', async () => {
  const { sandbox, dispatch, endpoints } = await visitSandbox();
  sandbox.answers.setBare(true);
  const { locations } = await dispatch(endpoints.getStoreList.initiate({ lat: 0, long: 0 })).unwrap();
  expect(locations).toEqual([]);
});
