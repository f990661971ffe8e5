import { EFacilityStatus } from '../../domain/enums/stores';
import { pickStoreAction } from '../../store/actions/userData';
import { visitSandbox } from '../../testing/visitSandbox';

test('a search uses the default radius and page, and removes distances that start at a restaurant', async () => {
  const { sandbox, dispatch, endpoints, getState } = await visitSandbox({ config: { locationRadius: '25' } });
  const distances = () => getState().storeData.storeList.map(({ contactDetails }) => contactDetails?.distance);
  await dispatch(endpoints.getStoreList.initiate({ lat: 41.8837, long: -87.6324, radius: 0 })).unwrap();
  expect(sandbox.requests()[0]?.url).toBe(
    '/api/stores?lat=41.8837&long=-87.6324&radius=25&brand=MERVOS&page=0&limit=10',
  );
  expect(distances()).toEqual(Array(10).fill(expect.any(Number)));

  const { latitude: lat, longitude: long } = getState().storeData.storeList[0]?.contactDetails ?? {};
  await dispatch(endpoints.getStoreList.initiate({ lat, long })).unwrap();
  await dispatch(endpoints.getViewMoreStoreList.initiate({ lat, long, page: 1 })).unwrap();
  expect(distances().length).toBeGreaterThan(10);
  expect(new Set(distances())).toEqual(new Set([undefined]));
});

test('a search updates the selected restaurant if it has changed, but not if only the distance has', async () => {
  const { sandbox, dispatch, endpoints, actions, getState, enter, settled } = await visitSandbox();
  await enter('1001');
  const search = (lat: number) => dispatch(endpoints.getStoreList.initiate({ lat, long: -87.6324 })).then(settled);

  await search(41.88);
  expect(actions.filter(pickStoreAction.match)).toHaveLength(1);

  sandbox.catalog.closeStore('1001');
  await search(41.89);
  expect(getState().userData.store?.facilityStatus).toBe(EFacilityStatus.TEMP_CLOSED);
});

test('a selected restaurant that a search doesn’t find is only unlisted if its own record is gone', async () => {
  const { sandbox, dispatch, endpoints, getState, enter } = await visitSandbox();
  await enter('1001');
  const { latitude: lat, longitude: long } = getState().userData.store?.contactDetails ?? {};
  async function isUnlistedAfterSearch() {
    const body = { locations: [], metadata: { pageNumber: 0, isLastPage: true, totalElements: 0 } };
    sandbox.faults.add('GET /stores', { status: 200, body });
    await dispatch(endpoints.getStoresNearby.initiate({ lat, long }, { forceRefetch: true })).unwrap();
    return !!getState().userData.store?.isUnlisted;
  }

  expect(await isUnlistedAfterSearch()).toBe(false);
  sandbox.faults.add('GET /stores/:id/details', { status: 500 });
  expect(await isUnlistedAfterSearch()).toBe(false);
  sandbox.catalog.setListed('1001', false);
  expect(await isUnlistedAfterSearch()).toBe(true);
  sandbox.catalog.setListed('1001', true);
  expect(await isUnlistedAfterSearch()).toBe(false);
});

test('a restaurant that is loaded for a deep link is not selected', async () => {
  const { dispatch, endpoints, getState, settled } = await visitSandbox();
  await dispatch(endpoints.getStoreDetailsById.initiate({ locationId: '1001', deeplink: true })).unwrap();
  await settled();
  expect(getState().userData.store).toBeUndefined();
});

test('restaurants that are loaded by id have the order of the ids, without unknown ones', async () => {
  const { dispatch, endpoints } = await visitSandbox();
  const body = { query: { locationId: ['1003', '9999', '1001'] }, page: 0, size: 3 };
  const stores = await dispatch(endpoints.getSearchLocation.initiate({ body })).unwrap();
  expect(stores?.map(({ storeId }) => storeId)).toEqual(['1003', '1001']);
});
