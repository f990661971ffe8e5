/*
 * Tests the restaurant's details by opening the app at a screen, pressing what a customer would
 * press, and checking texts, Redux state, opened URLs and logged events. Most tests reach the
 * details from the restaurant list, others through a link. `before` changes the catalog or the
 * app's configuration as part of opening the list. The cases cover three brands, because button
 * texts and sections differ between them.
 */
import { EFacilityStatus } from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import { act, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { eventsNamed } from '../../../../testing/checkout';
import { openScreen } from '../../../../testing/openScreen';
import { openStoreList } from '../../../../testing/openStoreList';
import { eventually } from '../../../../testing/showApp';
import { aStoreOpen, FRI, SAT, week } from '../../../../testing/storeHours';

// Undoes the spy on `Linking.canOpenURL`, so that its mocked answer does not reach another test.
afterEach(() => jest.restoreAllMocks());

test('a link opens a ZAQ store that is not listed, with its promotions and taps on every visit', async () => {
  const link = { deeplinkLocationId: '2029' };
  const { open, goBack, press, idle, read, select } = await openStoreList({ brand: 'ZAQ' }, link);
  await eventually(() => screen.getByText('Local Tap list'));
  // Two steps back leave the details and then the list. Closing the list removes the promotion
  // cards, so the second visit has to load them again.
  await goBack();
  await goBack();

  await open('LOCATIONS', link);
  await eventually(() => screen.getByText('Local Tap list'));
  await idle();
  expect(screen.getByText('In bar experience')).toBeOnTheScreen();
  // Nobody has pressed a tab: the first tab derived from the list is selected by default.
  expect(screen.getByRole('tab', { name: 'Craft', selected: true })).toBeOnTheScreen();

  await press('Start pickup order');
  // Starting an order must also select the restaurant that the link named.
  expect(read(select.user.storeId)).toBe('2029');
});

test('a ZAQ store link opens its page after the question about the position that falls due with it', async () => {
  const { navigationRef, idle, goBack, press, currentRoute } = await openScreen('ORDERS_SUMMARY', undefined, {
    brand: 'ZAQ',
  });
  // Both navigations run in one `act`, so the list with its link already lies beneath the menu
  // screen when the app settles.
  await act(async () => {
    const list = { screen: 'LOCATIONS', params: { deeplinkLocationId: '2029' } } as const;
    navigationRef.current?.navigate('LOCATIONS_STACK', list);
    navigationRef.current?.navigate('APP_MENU_SCREEN');
  });
  await idle();

  await goBack();
  // Going back uncovers the question first. The restaurant's page must still open once the
  // question is answered, so the link may not be lost in between.
  expect(currentRoute()?.name).toBe('SHARE_LOCATION');
  await press('No Thanks');
  await eventually(() => screen.getByText('Local Tap list'));
});

test('Mervos’s details offer no delivery while the app does not deliver', async () => {
  const { press } = await openStoreList({
    // Delivery is switched off for the whole app here, not for the restaurant, and both the list
    // and the details have to respect that.
    before: ({ appVersion }) => appVersion.setConfig({ enableStoreFrontDelivery: false }),
  });
  expect(screen.queryByTestId('Delivery - 1001')).toBeNull();

  await press('storeInfo - 1001');
  expect(screen.getByText('Start a Pickup Order')).toBeOnTheScreen();
  expect(screen.queryByText('Order Delivery')).toBeNull();
});

test.each([
  ['Mervos', '1001', 'Order Pickup'],
  ['ZAQ', '2001', 'Start pickup order'],
  ['Nobix', '3001', 'Order Pick Up'],
] as const)('%s: a restaurant’s details offer an order after a link has opened the list', async (...row) => {
  const [brand, restaurant, button] = row;
  // Set before `openScreen`, so that the app starts with the permission.
  phone.permissions.location = 'granted';
  const { dispatch, slices, idle, press } = await openScreen('HOME', undefined, { brand });
  const params = { $deeplink_path: 'locations', '+clicked_branch_link': true };
  // The link arrives as Branch parameters in Redux, not as navigation params, so this covers the
  // way from link data to the list.
  await act(async () => dispatch(slices.deeplink.actions.setDeeplinkData({ error: false, params })));
  await idle();

  await press(`storeInfo - ${restaurant}`);
  expect(screen.getByText(button)).toBeOnTheScreen();
});

// The third column only completes the test's title, which is why the destructuring below skips it.
// Restaurants are made unable to take orders in two ways: offline, or temporarily closed.
test.each([
  ['Mervos', '1001', 'without delivery', { additionalFeatures: { isOffline: true }, isDeliveryEnabled: false }],
  ['Mervos', '1001', 'with delivery', { facilityStatus: EFacilityStatus.TEMP_CLOSED }],
  ['ZAQ', '2001', 'offline', { additionalFeatures: { isOffline: true } }],
  ['Nobix', '3001', 'offline', { additionalFeatures: { isOffline: true } }],
] as const)('%s: only the menu of restaurant %s, %s, is offered while it takes no orders', async (...row) => {
  const [brand, restaurant, , change] = row;
  const { press } = await openStoreList({
    brand,
    before: ({ catalog }) => catalog.changeStore(restaurant, change),
  });
  expect(screen.getByTestId(`View Menu - ${restaurant}`)).toBeOnTheScreen();

  await press(`storeInfo - ${restaurant}`);
  expect(screen.getByText('View Menu')).toBeOnTheScreen();
  // The pattern matches "Pickup" and "Pick Up" in any case, so it covers the wording of all three
  // brands.
  expect(screen.queryByText(/pick ?up/i)).toBeNull();
});

test('the week in the details has the coming days’ holiday hours, and says on which days the restaurant is closed', async () => {
  // Sunday appears twice, first without hours and then with empty ones. The week must still show
  // it once, as closed.
  const locationHours = [{ dayOfWeek: 'Sunday' }, ...week('10:00-22:00', { Sunday: '' })];
  const { services, exceptions } = aStoreOpen('', {
    holiday: ['2026-06-15', '12:00-18:00'],
    closure: [`${FRI} 00:00`, `${SAT} 00:00`],
  });
  const { press } = await openStoreList({
    before: ({ catalog }) => catalog.changeStore('1001', { locationHours, services, exceptions }),
  });
  await press('storeInfo - 1001');
  // The counts add up to seven days: four with regular hours, one with holiday hours, and two
  // closed, namely Sunday and the day of the closure.
  expect(screen.getAllByText('10:00AM - 10:00PM')).toHaveLength(4);
  expect(screen.getByText('12:00PM - 6:00PM')).toBeOnTheScreen();
  expect(screen.getAllByText('Closed')).toHaveLength(2);
});

// Equal start and end times count as a full day, even at 06:00, and so does a day that ends at
// 23:59.
test.each(['00:00-00:00', '00:00-24:00', '00:00-23:59', '06:00-06:00'])(
  'status line and week both say that a restaurant open %s never closes',
  async (hours) => {
    // The explicit flag is cleared, so the result has to come from the hours alone.
    const locationHours = week(hours).map((day) => ({ ...day, isTwentyFourHourService: undefined }));
    const { press } = await openStoreList({ before: ({ catalog }) => catalog.changeStore('1001', { locationHours }) });
    await press('storeInfo - 1001');
    // Text matching is case-sensitive, which keeps the status line apart from the seven entries of
    // the week.
    expect(screen.getByText('Open 24 hours')).toBeOnTheScreen();
    expect(screen.getAllByText('OPEN 24 HOURS')).toHaveLength(7);
  },
);

test('Nobix’s details call the store, open a partner, and give directions on iOS', async () => {
  const { press } = await openStoreList({ brand: 'Nobix', keys: { PLATFORM_OS: 'ios' } });
  await press('storeInfo - 3001');

  await press('(312) 555-0101');
  await press('Uber Eats');
  await press('storeGetDirectionsButton');
  await act(async () => phone.pressAlertButton('Google Maps'));

  // The URLs are in the order of the presses: call, partner, map. `\d*` allows a prefix before the
  // ten digits of the number.
  expect(phone.openedUrls).toEqual([
    expect.stringMatching(/^tel:\d*3125550101$/),
    expect.stringContaining('delivery'),
    expect.stringMatching(/destination=41\.\d+,-87\.\d+&origin=41\.8837,-87\.6324$/),
  ]);
  // The partner's button was pressed between the call and the directions, yet adds no `location`
  // event there.
  expect(eventsNamed('location').slice(-3)).toMatchObject([
    { location_engagement: 'Call' },
    { location_engagement: 'Get Directions' },
    { location_engagement: 'Map Selection', link_text: 'google-maps' },
  ]);
});

test('Android confirms its only maps app, and Cancel closes the dialog even after another was installed', async () => {
  const { press } = await openStoreList();
  // With every other app reported as unavailable, the directions button asks for confirmation
  // instead of offering a choice.
  const canOpen = jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false);
  await press('storeGetDirectionsButton');
  expect(screen.getByText(/external application "Google Maps"/)).toBeOnTheScreen();

  // The answer changes while the dialog is open. Cancel must close the dialog that is showing,
  // whatever a new check would find.
  canOpen.mockResolvedValue(true);
  await press('Cancel');
  expect(screen.queryByText('Cancel')).toBeNull();
  expect(phone.openedUrls).toEqual([]);

  jest.setSystemTime(Date.now() + 1000);
  await press('storeGetDirectionsButton');
  await press('Waze');
  expect(phone.openedUrls).toEqual([expect.stringContaining('waze.com')]);
});
