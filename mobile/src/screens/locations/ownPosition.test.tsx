import { EOrderOption } from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import { act, screen } from '@testing-library/react-native';
import { openScreen } from '../../../testing/openScreen';
import { openStoreList, submitSearch, toastTexts, typeSearch } from '../../../testing/openStoreList';
import { eventually } from '../../../testing/showApp';

const { DELIVERY, PICKUP } = EOrderOption;

const DENVER = { latitude: 39.7392, longitude: -104.9903 };

const LOCATION_BUTTON = /^userLocationButton/;

/** From now on the phone looks for its position until the returned function is called. */
function holdPosition() {
  let find = () => {};
  phone.positionSearch = new Promise((resolve) => {
    find = resolve;
  });
  return () => act(async () => find());
}

describe.each(['before', 'during', 'after'] as const)('a position that arrives %s the next search', (moment) => {
  test.each([
    { brand: 'Mervos', tab: PICKUP, order: /^Pickup - / },
    { brand: 'ZAQ', tab: PICKUP, order: /^Pickup Order - / },
    { brand: 'Nobix', tab: PICKUP, order: /^Order Now - / },
    { brand: 'ZAQ', tab: DELIVERY, order: 'Confirm address' },
    { brand: 'Nobix', tab: DELIVERY, order: "Let's Go!" },
  ] as const)('leaves what $brand’s $tab tab shows and stores', async ({ brand, tab, order }) => {
    const findPosition = holdPosition();
    const app = await openStoreList({ brand }, { expectedTab: tab });
    const { press, user, idle, sandbox, read, select } = app;
    if (screen.queryByText('Heads Up!')) await press('Continue');
    await user.press(screen.getByTestId(LOCATION_BUTTON));

    if (moment === 'before') await findPosition();
    if (moment === 'during') sandbox.faults.add('GET /maps/api/geocode', { isHeld: true });
    if (tab === PICKUP) submitSearch('New York');
    else {
      typeSearch('1520 West 18th');
      await user.press(await screen.findByTestId('store-1520 West 18th Street'));
    }
    if (moment === 'during') {
      await eventually(() => expect(sandbox.faults.heldCount()).toBe(1));
      await findPosition();
      sandbox.faults.release();
    }
    await idle();
    if (moment === 'after') await findPosition();
    await idle();

    await press(order);
    if (tab === PICKUP) expect(read(select.user.storeContactDetails)?.state).toBe('NY');
    else expect(read(select.user.deliveryAddress).addressLine1).toBe('1520 West 18th Street');
  });
});

test('a permission given in the prompt leads to the own surroundings, also when a restaurant elsewhere is chosen', async () => {
  phone.position = DENVER;
  const { press, read, select } = await openScreen('LOCATIONS', {}, { brand: 'Nobix', restaurant: true });
  expect(read(select.store.list)[0]?.contactDetails?.state).toBe('IL');

  await press('Continue');

  expect(read(select.store.list)[0]?.contactDetails?.state).toBe('CO');
  expect(screen.getByTestId('searchBar')).toHaveDisplayValue('');
});

test('a permission given in the settings moves the customer only after a press that led there', async () => {
  phone.permissions.location = 'blocked';
  const { press, user, idle, read, select } = await openScreen(
    'LOCATIONS',
    { expectedTab: DELIVERY },
    { brand: 'ZAQ' },
  );
  await press('No Thanks');
  async function returnWith(permission: 'granted' | 'blocked') {
    await act(async () => phone.setAppState('background'));
    phone.permissions.location = permission;
    await act(async () => phone.setAppState('active'));
    await idle();
  }
  const offeredStreet = () => read(select.geolocation.currentDeliveryLocationDetails).street;

  await press(LOCATION_BUTTON);
  await act(async () => phone.pressAlertButton('Settings'));
  await returnWith('granted');
  expect(offeredStreet()).toBe('West Madison Street');

  await returnWith('blocked');
  typeSearch('1520 West 18th');
  await user.press(await screen.findByTestId('store-1520 West 18th Street'));
  await idle();
  await returnWith('granted');
  expect(offeredStreet()).toBe('West 18th Street');
});

test('the location button replaces the search, and says when the phone finds no position', async () => {
  const { press, idle, read, select } = await openStoreList();
  submitSearch('New York');
  await idle();
  await press(LOCATION_BUTTON);
  expect(screen.getByTestId('searchBar')).toHaveDisplayValue('');
  expect(read(select.store.list)[0]?.contactDetails?.state).toBe('IL');

  phone.position = undefined;
  await press(LOCATION_BUTTON);
  expect(toastTexts()).toEqual([expect.stringMatching(/couldn’t find your location/)]);
});

test('a search without a result says so to a customer who keeps their position private', async () => {
  phone.allowsWhenAsked = false;
  const { press, idle } = await openScreen('LOCATIONS', {}, { restaurant: true });
  await press('Continue');

  submitSearch('Galena');
  await idle();

  expect(screen.getByText('no restaurants found')).toBeOnTheScreen();
});
