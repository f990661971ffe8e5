import { phone } from '@corvane/platform/testing';
import { EFacilityStatus } from '../../domain/enums/stores';
import { pickStoreAction } from '../../store/actions/userData';
import { visitSandbox } from '../../testing/visitSandbox';

test('a search around the phone ignores other coordinates and fills in the defaults', async () => {
  const { sandbox, dispatch, endpoints } = await visitSandbox({ config: { locationRadius: '25' } });
  phone.permissions.location = 'granted';
  const args = { withCurrentGeoLocation: true, lat: 1, long: 2, radius: 0 };
  await dispatch(endpoints.getStoreList.initiate(args)).unwrap();
  expect(sandbox.requests()[0]?.url).toBe(
    '/api/stores?lat=41.8837&long=-87.6324&radius=25&brand=MERVOS&page=0&limit=10',
  );

  phone.position = undefined;
  expect((await dispatch(endpoints.getViewMoreStoreList.initiate(args))).error).toMatchObject({
    status: 'CUSTOM_ERROR',
  });
});

test('a search picks the chosen store again when it has changed, not when only its distance has', async () => {
  const { sandbox, dispatch, endpoints, actions, getState, enter, settled } = await visitSandbox();
  await enter('1001');
  const search = (lat: number) => dispatch(endpoints.getStoreList.initiate({ lat, long: -87.6324 })).then(settled);

  await search(41.88);
  expect(actions.filter(pickStoreAction.match)).toHaveLength(1);

  sandbox.catalog.closeStore('1001');
  await search(41.89);
  expect(getState().userData.store?.facilityStatus).toBe(EFacilityStatus.TEMP_CLOSED);
});

test('a store opened from a link is not chosen', async () => {
  const { dispatch, endpoints, getState, settled } = await visitSandbox();
  await dispatch(endpoints.getStoreDetailsById.initiate({ locationId: '1001', deeplink: true })).unwrap();
  await settled();
  expect(getState().userData.store).toBeUndefined();
});

test('stores read by id come in the order asked for, without the unknown ones', async () => {
  const { dispatch, endpoints } = await visitSandbox();
  const body = { query: { locationId: ['1003', '9999', '1001'] }, page: 0, size: 3 };
  const stores = await dispatch(endpoints.getSearchLocation.initiate({ body })).unwrap();
  expect(stores?.map(({ storeId }) => storeId)).toEqual(['1003', '1001']);
});
