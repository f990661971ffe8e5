import { aState } from '../testing/aState';
import { anOrder, aProduct, aStore, productsOf } from '../testing/builders';
import { coreSelect } from './coreSelect';
import type { Selector } from './derive';

const { remoteConfig, favoriteLocations, deepLink, play, loading } = coreSelect;

/** Returns the selectors whose only argument is the state. Omits `appState`, because it returns the whole state. */
function plainSelectors(): [string, Selector<unknown>][] {
  const NOT_PLAIN = ['appState', 'fiservConfig', 'sizeGroupNames', 'categoryProductsSodiumContent', 'dataByActions'];
  return Object.entries(coreSelect).flatMap(([group, selectors]) =>
    Object.entries(selectors)
      .filter(([name, selector]) => !NOT_PLAIN.includes(name) && typeof selector(aState()) !== 'function')
      .map(([name, selector]): [string, Selector<unknown>] => [`${group}.${name}`, selector]),
  );
}

afterEach(() => jest.useRealTimers());

test.each([
  ['at first start', {}],
  ['after the account was deleted', { userData: { userRewards: {} } }],
  ['with a store and its menu', { userData: { store: aStore() }, menu: { products: productsOf(aProduct()) } }],
])('%s, a change in another slice gives no selector a new result', (_, slices) => {
  jest.useFakeTimers();
  const before = aState(slices);
  const after = { ...before, loading: { 'location/changeLocation': { status: true } } };

  const changed = plainSelectors().filter(([, selector]) => !Object.is(selector(before), selector(after)));

  expect(changed.map(([name]) => name)).toEqual(['loading.data']);
});

test.each([
  [{ _value: 'YES' }, true, 'ENABLED', Number.NaN],
  [{ _value: '1' }, true, 'ENABLED', 1],
  [{ _value: ' true' }, false, 'DISABLED', Number.NaN],
  [{ _value: '' }, false, 'DISABLED', 0],
  [undefined, false, 'UNKNOWN', Number.NaN],
])('the remote value %j reads as %p, %s and %p', (value, isOn, status, number) => {
  const state = aState({ remoteConfig: { showNoTip: value, enableBraze: value, locationDataExpiryInterval: value } });
  expect(remoteConfig.showNoTip(state)).toBe(isOn);
  expect(remoteConfig.enableBraze(state)).toBe(status);
  expect(remoteConfig.locationDataExpiryInterval(state)).toBe(number);
});

test('the selected loading entries stay the same while other actions run', () => {
  const a = { status: true };
  const read = loading.dataByActions(['a', 'b']);
  const first = read(aState({ loading: { a } }));
  expect(first).toStrictEqual({ a });
  expect(read(aState({ loading: { a, c: { status: true } } }))).toBe(first);
});

test('favorite stores are sorted newest first, and one without a date comes before all others', () => {
  const locations = ['2024-03-01', '2024-03-03', undefined, '2024-03-02'].map((createdDate, id) => ({
    id: `${id}`,
    createdDate,
  }));
  expect(favoriteLocations.locationIds(aState({ favoriteLocations: { locations } }))).toEqual(['2', '1', '3', '0']);
});

test('a link has parameters only when it was clicked', () => {
  const clicked = { '+clicked_branch_link': true, path: 'menu' };
  const states = [clicked, { path: 'menu' }].map((params) => aState({ deeplink: { deeplinkParams: { params } } }));
  expect(states.map(deepLink.getDeeplinkParams)).toEqual([clicked, undefined]);
});

test("the play page's cookie contains the loyalty id and the digits of the phone number", () => {
  const userDetails = {
    phones: [{ number: '(303) 555-0142', isPreferred: true }],
    references: [
      { type: 'OMS', id: 'orders' },
      { type: 'LMS', id: 'loyalty' },
    ],
  };
  const orders = [anOrder({ created: '2024-06-03', fulfillment: { storeLocation: { locationId: '7' } } })];

  expect(play.cookieParams(aState({ userData: { userDetails }, order: { orders } }))).toMatchObject({
    latitude: null,
    phoneNumber: '3035550142',
    profileId: 'loyalty',
    email: '',
    eCommerceDate: '2024-06-03',
    eCommerceStoreId: '7',
    deviceType: 'android',
  });
});
