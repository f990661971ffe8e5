import { aStore } from '../../testing/builders';
import { createTestStore } from '../../testing/createTestStore';
import { sandboxPerTest } from '../../testing/sandboxPerTest';

const server = sandboxPerTest();
const around = { lat: 41.88, long: -87.63 };
const answerWithStores = (...ids: string[]) =>
  server.answer('GET /stores', { locations: ids.map((storeId) => aStore({ storeId })) });

test('more pages list no store twice, and a new search replaces the list', async () => {
  const { dispatch, endpoints, getState } = createTestStore();
  const listed = () => getState().storeData.storeList.map((store) => store.storeId);
  answerWithStores('1', '2');
  answerWithStores('2', '3');
  answerWithStores('9');

  await dispatch(endpoints.getStoreList.initiate(around));
  await dispatch(endpoints.getViewMoreStoreList.initiate({ ...around, page: 1 }));
  expect(listed()).toEqual(['1', '2', '3']);

  await dispatch(endpoints.getStoreList.initiate({ ...around, lat: 40 }));
  expect(listed()).toEqual(['9']);
});

test('a search for a place moves the map only if there are stores', async () => {
  const { dispatch, endpoints, getState } = createTestStore();
  async function search(address: string, lat: number, ...storeIds: string[]) {
    server.answer('GET /maps/api/geocode', { results: [{ geometry: { location: { lat, lng: 5 } } }] });
    answerWithStores(...storeIds);
    await dispatch(endpoints.getPlaceLocation.initiate({ address }));
    return getState().geolocation.geolocationOnMap;
  }

  expect(await search('Town', 1, '7')).toEqual({ latitude: 1, longitude: 5 });
  expect(await search('Desert', 2)).toEqual({ latitude: 1, longitude: 5 });
});
