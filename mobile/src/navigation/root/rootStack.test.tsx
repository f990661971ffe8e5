/*
 * Starts the whole app and checks how the root stack behaves for a customer: which routes lie on
 * top of each other, what the headers show, and what closes a page. Most tests go the same way:
 * start the app for a brand, navigate or press something, then compare the list of root routes, in
 * which the last name is the page in front. The table of routes itself is checked too, for each of
 * the three brands.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { PanGestureHandler } from 'react-native-gesture-handler';
import { openScreen } from '../../../testing/openScreen';
import { mainButton, priceOnButton } from '../../../testing/productPage';
import { coldStart, showApp } from '../../../testing/showApp';
import { startApp } from '../../../testing/startApp';
import { DEFAULT_HEADER_HEIGHT } from '../../theme/constants';

const BRANDS = ['Mervos', 'ZAQ', 'Nobix'] as const;

// The screens aren't opened here, because most of them need parameters and state.
test.each(BRANDS)('%s: the tabs come first among the root routes, and each screen loads', async (brand) => {
  const app = await coldStart(brand);
  await app.started();
  expect(app.navigationRef.current?.getRootState()?.routeNames[0]).toBe('APP_TABS');

  // Loaded here rather than imported above, because the table reads the brand while it is
  // evaluated, and a static import would run before the test has chosen one.
  const { ROOT_ROUTES } = jest.requireActual<typeof import('./rootRoutes')>('./rootRoutes');
  // Comparing names instead of a count makes a failure say which screens didn't load.
  expect(ROOT_ROUTES.filter((route) => !route.screen()).map(({ name }) => name)).toEqual([]);
});

test.each(BRANDS)('%s: the header leads to the app menu and to the store selection', async (brand) => {
  const app = await coldStart(brand);
  await app.started();

  fireEvent.press(screen.getByLabelText('More options'));
  fireEvent.press(screen.getByText('Legal & Privacy Info'));
  // The menu stays below the legal page, so going back leads to the menu and not straight to the
  // tabs.
  expect(app.rootRoutes()).toEqual(['APP_TABS', 'APP_MENU_SCREEN', 'LEGAL_INFO_STACK']);
  expect(screen.getByText('Privacy Policy')).toBeOnTheScreen();

  await app.navigate('BAG_STACK');
  fireEvent.press(await screen.findByText(/select a location/i));
  expect(app.currentRoute()?.name).toBe('LOCATIONS');
});

test.each([
  ['Mervos', { isAutosuggest: true }, 'Select Products', 'Close'],
  ['Nobix', { isNobixReward: true }, 'Select Your Item', 'Back'],
] as const)('%s: redeeming with %j is titled "%s" and has a %s button', async (brand, params, title, button) => {
  const app = await showApp(await startApp({ brand, signedIn: true, restaurant: true }));
  await app.started();

  await app.navigate('REDEEM_DEAL', { id: 'set-price', ...params });
  expect(screen.getByText(title)).toBeOnTheScreen();
  fireEvent.press(screen.getByLabelText(button));
  // Either button must close the whole redeem page, whatever its label.
  expect(app.rootRoutes()).toEqual(['APP_TABS']);
});

test.each([
  [true, 'Heads Up!', 'Delivery fees may apply.'],
  [false, 'Delivery Available in Selected Regions', /expanding soon!.* Delivery fees may apply\.$/],
])('the delivery notice, with the pickup and delivery buttons %s', async (isOn, title, description) => {
  const app = await coldStart('Nobix', ({ flags }) => flags.setRemoteConfig({ enablePickupAndDeliveryButtons: isOn }));
  await app.started();

  await app.navigate('HEADS_UP');
  expect(screen.getByText(title)).toBeOnTheScreen();
  expect(screen.getByText(description)).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Continue'));
  expect(app.rootRoutes()).toEqual(['APP_TABS']);
});

test('opening a page over the tabs again replaces it by a new page', async () => {
  // The first page differs in both product and quantity, so nothing of it can pass for the second
  // page, which is opened without a quantity.
  const app = await openScreen('PRODUCT_SINGLE_MODIFY', { id: 'cheddar-hearth', quantity: 3 }, { restaurant: true });

  await app.navigate('PRODUCT_SINGLE_MODIFY', { id: 'hearth-classic' });
  expect(priceOnButton()).toBe(4.99);
  // A second page on top would list `PRODUCT_SINGLE_MODIFY` twice.
  expect(app.rootRoutes()).toEqual(['APP_TABS', 'PRODUCT_SINGLE_MODIFY']);
});

test('the back button doesn’t close a loader, but closes a page over it', async () => {
  const app = await coldStart('Mervos');
  await app.started();
  await app.navigate('GENERAL_FULL_LOADER');
  await app.navigate('LEGAL_MESSAGE', { legalMessage: 'Terms apply.' });

  // The first press closes the legal message. The second one reaches the loader, which must stay,
  // so a single press would prove nothing about it.
  for (let press = 0; press < 2; press++) await act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  expect(app.rootRoutes()).toEqual(['APP_TABS', 'GENERAL_FULL_LOADER']);
});

test('the second of two quick presses adds nothing, because the page is already closing', async () => {
  const app = await openScreen('MENU', undefined, { restaurant: true });
  await app.open('SINGLE_PRODUCT_DETAILS', { id: 'hearth-classic' });
  const add = mainButton();

  // The outer `act` holds back React's updates until both presses are done, as when a second tap
  // comes before the next render.
  await act(async () => {
    fireEvent.press(add);
    fireEvent.press(add);
  });
  expect(app.lines()).toEqual(['101: 1 hearth-classic']);
});

test('a drag only closes a page if it starts at the edge, or on the header of a page over the tabs', async () => {
  const app = await openScreen('SINGLE_PRODUCT_DETAILS', { id: 'rookie-burger' }, { brand: 'ZAQ', restaurant: true });
  // Returns how close to the top edge a drag must start. `hitSlop.bottom` cuts off the rest of the 640-point window.
  const reach = () => 640 + screen.UNSAFE_getAllByType(PanGestureHandler).at(-1)?.props.hitSlop.bottom;
  // Here `hitSlop.bottom` is -620, and 640 - 620 leaves 20 points at the top edge.
  expect(reach()).toBe(20);

  await app.open('PRODUCT_SINGLE_MODIFY', { id: 'rookie-burger' });
  // For a page over the tabs, the area grows to the height of the header.
  expect(reach()).toBe(DEFAULT_HEADER_HEIGHT);
});
