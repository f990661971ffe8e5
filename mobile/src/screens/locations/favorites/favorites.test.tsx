/*
 * Tests the favorites through whole screens against a sandbox server, whose faults can fail or
 * hold a request. The tests press what a customer would press, wait until the app is idle, then
 * compare the app's store with the visible cards. Both matter, because a removed restaurant leaves
 * the favorite ids but not the list.
 */
import { phone } from '@corvane/platform/testing';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { openScreen } from '../../../../testing/openScreen';
import { openStoreList } from '../../../../testing/openStoreList';
import { eventually } from '../../../../testing/showApp';

const FAVORITES = 'GET /customer/account/preferences/favorite/locations';

const cards = () => screen.queryAllByTestId(/^storeListItem - /);
/**
 * Searches inside one card, because each listed restaurant can have a heart of its own.
 */
const heartOf = (storeId: string) =>
  within(screen.getByTestId(`storeListItem - ${storeId}`)).getByTestId(/favoritedIcon$/i);

test('the list’s heart saves a store, and a failed removal shows a notice and keeps it', async () => {
  const { user, idle, sandbox, read, select } = await openStoreList({ signedIn: 'sam@example.com' });

  await user.press(heartOf('1002'));
  await idle();
  expect(read(select.favoriteLocations.locationIds)).toEqual(['1002']);

  // The fault is added after the save has succeeded, so there is a favorite whose removal can
  // fail.
  sandbox.faults.add('DELETE /customer/remove/preferences/favorite/locations', { status: 400 });
  await user.press(heartOf('1002'));
  await eventually(() => screen.getByText('Unable to remove Favorite Location'));
  expect(read(select.favoriteLocations.locationIds)).toEqual(['1002']);
});

// `ids` is read once, before the removal, and keeps the original order. After `ids[0]` is removed,
// the store must equal `ids.slice(1)` while the number of cards is still `ids.length`. The pick
// then uses `ids[1]`, which is still a favorite.
test('the page shows three stores and leads to all; a removed one stays listed, and a pick closes the account', async () => {
  const app = await openScreen('USER_FAVORITES', undefined, { brand: 'Nobix', signedIn: true });
  const ids = app.read(app.select.favoriteLocations.locationIds);
  expect(cards()).toHaveLength(3);

  await app.press('Manage All, Locations');
  await app.user.press(heartOf(ids[0] ?? ''));
  await app.idle();
  expect(app.read(app.select.favoriteLocations.locationIds)).toEqual(ids.slice(1));
  expect(cards()).toHaveLength(ids.length);

  await app.press(`storeInfo - ${ids[1]}`);
  await app.press('Order Pick Up');
  await eventually(() => expect(app.rootRoutes()).toEqual(['APP_TABS']));
  expect(app.read(app.select.user.storeId)).toBe(ids[1]);
});

test('a failed refresh shows as a failure, leaves the listed stores, and ends its indicator', async () => {
  const { sandbox, idle } = await openScreen('FAVORITE_LOCATIONS', undefined, { signedIn: true });
  const listed = cards().length;
  // This is a function because each render creates new props. A stored object would still show the
  // `refreshing` value from before the refresh.
  const refreshControl = () => screen.getByTestId('FavoriteLocationList').props.refreshControl.props;

  sandbox.faults.add(FAVORITES, { status: 400 });
  await act(async () => refreshControl().onRefresh());
  await idle();

  expect(phone.toasts.at(-1)?.type).toBe('error');
  expect(cards()).toHaveLength(listed);
  expect(refreshControl().refreshing).toBe(false);
});

test('a load that a sign-out stops is no failure', async () => {
  const app = await openScreen('ACCOUNT', undefined, { signedIn: true });
  app.sandbox.faults.add(FAVORITES, { isHeld: true });
  // Opening the account may already have requested the favorites, so the test waits for one
  // request more than this count. Otherwise, the sign-out could come before the load that it is
  // meant to stop.
  const requestsBefore = app.sandbox.requests(FAVORITES).length;
  fireEvent.press(screen.getByText(/^Favorites$/));
  await eventually(() => expect(app.sandbox.requests(FAVORITES).length).toBeGreaterThan(requestsBefore));

  await act(async () => void (await app.dispatch(app.endpoints.logout.initiate())));
  await app.idle();

  expect(phone.toasts.filter(({ type }) => type === 'error')).toEqual([]);
});
