import { phone } from '@corvane/platform/testing';
import { act, waitFor } from '@testing-library/react-native';
import { appHooks, renderHookOnScreen } from '../../../../testing/renderOnScreen';
import { startApp } from '../../../../testing/startApp';
import type { StorePagingParams } from './useStoreDataPaginationControl';

const SEARCH = 'GET /stores';
const DOWNTOWN = { latitude: 41.8837, longitude: -87.6324 };

test('a distance is the server’s until the customer’s position is known', async () => {
  const app = await startApp({ brand: 'Nobix' });
  const { useDistanceToCurrentGeolocation: useDistance } = appHooks();
  const north = { ...DOWNTOWN, latitude: DOWNTOWN.latitude + 0.1 };
  const { result, perform } = await renderHookOnScreen(app, () => [
    useDistance(north),
    useDistance({ ...north, latitude: 0 }),
    useDistance(north, 0),
    useDistance(north, 1000.04),
    useDistance(north, 1000.1),
  ]);
  expect(result.current).toEqual(['', '', '0 mi', '1000 mi', '> 1000 mi']);

  await perform(() => app.dispatch(app.core.updateUserCurrentGeolocation_SUCCESS(DOWNTOWN)));
  expect(result.current).toEqual(['6.9 mi', '', '6.9 mi', '6.9 mi', '6.9 mi']);
});

describe('the location for a check-in', () => {
  async function visitCheckIn(keys?: Record<string, string>) {
    const app = await startApp({ keys });
    const [onRefused, onGranted] = [jest.fn(), jest.fn()];
    const visit = await renderHookOnScreen(app, () => appHooks().useLocationPermissions(onRefused, onGranted));
    // Not waited for: a press lasts as long as its dialog is open.
    const press = () => visit.perform(() => void visit.result.current.handlePressRequest());
    const answerDialog = (index: number) => visit.perform(() => phone.alerts.at(-1)?.buttons[index]?.onPress?.());
    const leaveAndReturn = () => visit.perform(() => (['background', 'active'] as const).map(phone.setAppState));
    return { ...visit, onRefused, onGranted, press, answerDialog, leaveAndReturn };
  }

  test('is asked for at the press, once', async () => {
    const { result, press, onGranted } = await visitCheckIn();
    expect(result.current).toMatchObject({ permission: 'denied', isGranted: undefined });
    await press();
    await press();
    expect([result.current.isGranted, onGranted.mock.calls.length]).toEqual([true, 1]);
  });

  test('does not count when an iPhone blurs it', async () => {
    Object.assign(phone, { isLocationPrecise: false }).permissions.location = 'granted';
    const { result } = await visitCheckIn({ PLATFORM_OS: 'ios' });
    expect(result.current).toMatchObject({ permission: 'denied', isGranted: undefined });
  });

  test('is not asked for again after the way to the settings was declined', async () => {
    phone.allowsWhenAsked = false;
    const { result, press, answerDialog, leaveAndReturn, onRefused } = await visitCheckIn();
    await press();
    await answerDialog(0);
    await leaveAndReturn();
    await press();
    expect([result.current.isGranted, onRefused.mock.calls.length, phone.alerts.length]).toEqual([false, 2, 1]);
  });

  test('is looked at again on each return from the settings', async () => {
    phone.permissions.location = 'blocked';
    const { result, press, answerDialog, leaveAndReturn, onRefused, onGranted } = await visitCheckIn();
    await press();
    await answerDialog(1);
    await leaveAndReturn();
    expect([phone.openedUrls, onRefused.mock.calls.length]).toEqual([['app-settings:'], 1]);

    phone.permissions.location = 'granted';
    await leaveAndReturn();
    expect([result.current.isGranted, onRefused.mock.calls.length, onGranted.mock.calls.length]).toEqual([true, 1, 1]);
  });
});

describe('the search around the chosen store', () => {
  test('runs at each focus, and picks the store again only when its own record has changed', async () => {
    const app = await startApp({ restaurant: true });
    const onSearched = jest.fn();
    const picks = () => app.actions.filter(app.core.pickStoreAction.match).length;
    const picksBefore = picks();
    const { cover, goBack, rerender } = await renderHookOnScreen(app, () =>
      appHooks().useRefreshStoresData(true, (...found) => onSearched(...found)),
    );
    rerender(undefined);
    await act(app.settled);
    const { latitude, longitude } = app.read(app.select.user.storeContactDetails) ?? {};
    expect(onSearched.mock.calls).toEqual([[expect.objectContaining({ pageNumber: 0 }), { latitude, longitude }]]);
    expect(picks()).toBe(picksBefore);

    app.sandbox.catalog.changeStore('1001', { displayName: 'Renamed' });
    await cover();
    await goBack();
    expect(app.read(app.select.user.store)?.displayName).toBe('Renamed');

    app.sandbox.faults.add(SEARCH, { status: 500 });
    await cover();
    await goBack();
    expect(onSearched).toHaveBeenLastCalledWith(undefined, { latitude, longitude });
  });

  test.each([
    ['without a store', false, true],
    ['while switched off', true, false],
  ])('is left out %s', async (_, restaurant, isEnabled) => {
    const app = await startApp({ restaurant });
    await renderHookOnScreen(app, () => appHooks().useRefreshStoresData(isEnabled));
    expect(app.sandbox.requests().filter(({ route }) => route === SEARCH)).toEqual([]);
  });
});

test('further stores are added page by page, and a failed page can be asked for again', async () => {
  const app = await startApp();
  const search = { lat: DOWNTOWN.latitude, long: DOWNTOWN.longitude };
  const { metadata } = await app.dispatch(app.endpoints.getStoreList.initiate(search)).unwrap();
  const { result, perform, top } = await renderHookOnScreen(app, appHooks().useStoreDataPaginationControl);
  const paging = (): StorePagingParams => top()?.params ?? {};
  const stores = () => app.read(app.select.store.list) ?? [];
  const viewMore = () => perform(() => result.current.viewMoreCtaHandler.onPress({ ...DOWNTOWN, nextPage: paging() }));
  const isButtonHidden = () =>
    result.current.viewMoreCtaHandler.shouldHideCTA({
      compareStoreCountWith: stores(),
      sourceControlOfPagination: paging().storeMetadata,
    });
  expect(isButtonHidden()).toBe(true);

  await perform(() => result.current.handleSetParameterForPaginationControl(metadata, DOWNTOWN));
  app.sandbox.faults.add(SEARCH, { status: 500 });
  await viewMore();
  expect([paging(), isButtonHidden()]).toEqual([{ storeMetadata: metadata, persistLatLong: DOWNTOWN }, false]);

  await viewMore();
  expect([stores().length, isButtonHidden()]).toEqual([metadata?.totalElements, true]);

  await perform(() => result.current.handleSetParameterForPaginationControl(metadata, DOWNTOWN));
  app.sandbox.faults.add(SEARCH, { status: 200, body: { locations: [] } });
  await viewMore();
  await waitFor(() => expect(paging()).toEqual({}));
});
