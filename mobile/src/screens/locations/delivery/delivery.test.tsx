/*
 * Runs the delivery address flow through the whole app, from the search to the stored address,
 * against a sandbox that stands in for the servers. Tests queue faults in `sandbox.faults` to make
 * a request fail, return a chosen body, or wait until `release`. They then check what the customer
 * sees, what the store holds, and sometimes which requests were sent. A fault has to be added
 * before the step that sends its request.
 */
import { EOrderOption } from '@corvane/core';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openStoreList, submitSearch, toastTexts, typeSearch } from '../../../../testing/openStoreList';
import { eventually } from '../../../../testing/showApp';
import { addressValuesOf } from './addressForm';

const FOR_DELIVERY = { expectedTab: EOrderOption.DELIVERY };

test('a search whose connection is lost is no "Out of Bounds", and can be repeated', async () => {
  const { press, idle, sandbox } = await openStoreList({ brand: 'Nobix' }, FOR_DELIVERY);
  await press('Continue');
  // `times: 1` uses the fault up on the first search, so the same search succeeds below.
  sandbox.faults.add('POST /delivery-location', { status: 503, times: 1 });

  submitSearch('77 W Madison');
  await idle();
  expect(toastTexts()).toEqual([expect.stringMatching(/Please try again later/)]);
  // A failed check says nothing about the range, so it must not be shown as a refusal.
  expect(screen.queryByText('Out of Bounds')).toBeNull();

  submitSearch('77 W Madison');
  await eventually(() => screen.getByText('Confirm Your Address'));
});

// Confirms one address three times: it is refused, then the server fails, then it is accepted. The
// apartment is typed only once, so finding "4B" in the store at the end also proves that the form
// survived both failures.
test('an address that is refused keeps the form; one that is served is stored with its store', async () => {
  const app = await openStoreList({ brand: 'ZAQ', signedIn: true }, FOR_DELIVERY);
  const { press, fill, sandbox, read, select, currentRoute } = app;
  typeSearch('77 W Madison');
  await press('store-77 West Madison Street');
  await fill('Enter Apt, Suite or Floor', '4B');

  // This is a successful answer that says no, unlike the 503 further down, and each has its own
  // message.
  sandbox.faults.add('GET /delivery-location', { status: 200, body: { isInDeliveryZone: false }, times: 1 });
  await press('Confirm address');
  expect(toastTexts()).toEqual(['Invalid delivery address.']);
  expect(currentRoute()?.name).toBe('LOCATIONS');

  // The confirm button ignores presses within 1000 ms of the last one. Without moving the clock,
  // the next press would do nothing.
  jest.setSystemTime(Date.now() + 1000);
  sandbox.faults.add('GET /delivery-location', { status: 503, times: 1 });
  await press('Confirm address');
  expect(toastTexts().at(-1)).toMatch(/Please try again later/);

  jest.setSystemTime(Date.now() + 1000);
  await press('Confirm address');
  expect(read(select.user.deliveryAddress)).toMatchObject({
    addressLine1: '77 West Madison Street',
    addressLine2: '4B',
  });
  // Confirming an address also chooses the restaurant that delivers to it.
  expect(read(select.user.storeId)).toBe('2001');
  expect(currentRoute()?.name).toBe('MENU');
  expect(screen.getByTestId('Location Title')).toHaveTextContent(/77 West Madison Street, 4B, Chicago/);

  await app.open('LOCATIONS', FOR_DELIVERY);
  // Nothing is typed here. The geocode request below shows that the search starts from the saved
  // address, without its apartment.
  fireEvent(screen.getByTestId('searchBar'), 'submitEditing');
  await app.idle();
  expect(screen.getByPlaceholderText('Enter Apt, Suite or Floor')).toHaveDisplayValue('4B');
  expect(sandbox.requests('GET /maps/api/geocode').at(-1)).toMatchObject({
    query: { address: '77 West Madison Street, Chicago, Illinois' },
  });

  // Going back to pickup must not lose the last delivery address, which fills in the apartment
  // again when the same place is found.
  await act(async () => app.dispatch(app.core.changeOrderPlace({})));
  expect(read(select.user.orderOption)).toBe(EOrderOption.PICKUP);
  typeSearch('77 W Madison');
  await press('store-77 West Madison Street');
  expect(screen.getByPlaceholderText('Enter Apt, Suite or Floor')).toHaveDisplayValue('4B');

  // Searches all of the user data as text, so a copy of the address left under any key would fail
  // the test.
  await act(async () => void (await app.dispatch(app.endpoints.logout.initiate())));
  expect(JSON.stringify(app.getState().userData)).not.toMatch('77 West Madison');
});

test('Nobix warns once, asks for a missing zip code, and offers pickup for an address out of range', async () => {
  const { press, currentRoute, sandbox } = await openStoreList({ brand: 'Nobix' }, FOR_DELIVERY);
  expect(currentRoute()?.name).toBe('HEADS_UP');
  await press('Continue');

  submitSearch('Lighthouse Quay');
  await eventually(() => screen.getByText('Confirm Your Address'));
  // The search itself already sends a check at Nobix, so the test compares with this count instead
  // of zero.
  const checks = sandbox.requests('POST /delivery-location').length;
  // The missing ZIP code fails validation, so `confirm` isn't called and no request goes out.
  await press("Let's Go!");
  expect(screen.getByTestId(/errorMessage/)).toBeOnTheScreen();
  expect(sandbox.requests('POST /delivery-location')).toHaveLength(checks);

  submitSearch('5 Prairie Lane');
  await press('Pick Up Instead');
  expect(screen.getByTestId('storeList')).toBeOnTheScreen();

  // Coming back to delivery must neither repeat the warning nor show the old notice.
  await press('Switch to Delivery');
  expect(currentRoute()?.name).toBe('LOCATIONS');
  expect(screen.queryByText('Out of Bounds')).toBeNull();
});

test('Nobix leads back to pickup while it does not deliver', async () => {
  const { press } = await openStoreList(
    { brand: 'Nobix', before: ({ flags }) => flags.setExperiments({ enable_delivery_flag: { enabled: false } }) },
    FOR_DELIVERY,
  );
  // The warning still comes first when delivery is off. Afterwards the only way on is pickup, and
  // the list there no longer offers delivery.
  await press('Continue');
  await press('Switch to Pick Up');
  expect(screen.getByTestId('storeList')).toBeOnTheScreen();
  expect(screen.queryByText('Switch to Delivery')).toBeNull();
});

test.each(['ZAQ', 'Nobix'] as const)('%s calls no address wrong while suggestions fail', async (brand) => {
  const { press, idle, sandbox } = await openStoreList({ brand }, FOR_DELIVERY);
  if (brand === 'Nobix') await press('Continue');
  const returnKey = () => fireEvent(screen.getByTestId('searchBar'), 'submitEditing');
  const notFound = () => screen.queryByText(/No Address Found|No suggestions found/);
  // Enough failures for the typing and the return key together. `clear` ends them early.
  sandbox.faults.add('GET /maps/api/place/autocomplete/json', { status: 503, times: 9 });

  // Checked both before and after the error appears, because an empty list of suggestions could be
  // mistaken for "not found" at either moment.
  typeSearch('77 W Madison');
  expect(notFound()).toBeNull();
  returnKey();
  await eventually(() => screen.getByText(/technical difficulties|went wrong/));
  expect(notFound()).toBeNull();

  // The text is still in the field, so the return key alone must be enough to try again.
  sandbox.faults.clear();
  returnKey();
  await eventually(() => screen.getByRole('heading', { name: /^confirm (your )?address$/i }));

  // The counterpart to the checks above: an address that really is unknown does get the message,
  // so `notFound` is known to match it.
  typeSearch('Nowhere at all');
  await idle();
  await eventually(() => expect(notFound()).toBeOnTheScreen());
});

test('suggestions that arrive after the field was cleared are dropped', async () => {
  const { user, idle, sandbox, read, select } = await openStoreList({ brand: 'ZAQ' }, FOR_DELIVERY);
  const SUGGESTIONS = 'GET /maps/api/place/autocomplete/json';
  // Holds the answer back until `release`, so that the field can be cleared while the request is
  // still under way.
  sandbox.faults.add(SUGGESTIONS, { isHeld: true });
  typeSearch('77 W Madison');
  // Without this wait, the field could be cleared before any request was sent, and the test would
  // pass without a late answer.
  await eventually(() => expect(sandbox.requests(SUGGESTIONS)).toHaveLength(1));

  await user.press(screen.getByLabelText('Clear search'));
  sandbox.faults.release();
  await idle();

  expect(read(select.geolocation.locationPredictions)).toEqual([]);
});

// One address is in range and the other isn't, because each result opens something different that
// could be left over.
test.each([
  { address: '77 W Madison', answer: 'Confirm Your Address' },
  { address: '5 Prairie Lane', answer: 'Out of Bounds' },
])('a check of $address that answers after closing is gone at the next visit', async ({ address, answer }) => {
  const { press, open, idle, sandbox, navigationRef } = await openStoreList({ brand: 'Nobix' }, FOR_DELIVERY);
  await press('Continue');
  sandbox.faults.add('POST /delivery-location', { isHeld: true });
  submitSearch(address);
  await eventually(() => expect(sandbox.faults.heldCount()).toBe(1));

  await act(async () => navigationRef.current?.goBack());
  // Waits until the screen is really gone, so that the answer arrives with nothing there to
  // receive it.
  await eventually(() => expect(screen.queryByTestId('locationScreenContainer')).toBeNull());
  sandbox.faults.release();
  await idle();
  await open('LOCATIONS', FOR_DELIVERY);

  expect(screen.queryByText(answer)).toBeNull();
});

// The search address belongs to restaurant 2001, as a test above shows, so starting with 2002
// makes an unwanted change visible.
test('whoever leaves while an address is checked keeps restaurant and pickup', async () => {
  const app = await openStoreList({ brand: 'ZAQ', restaurant: '2002' }, FOR_DELIVERY);
  typeSearch('77 W Madison');
  await app.press('store-77 West Madison Street');
  app.sandbox.faults.add('GET /delivery-location', { isHeld: true });
  await app.user.press(screen.getByRole('button', { name: 'Confirm address' }));
  await eventually(() => expect(app.sandbox.faults.heldCount()).toBe(1));
  // The loader proves that the check is still running when the customer leaves.
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();

  await act(async () => app.navigationRef.current?.goBack());
  app.sandbox.faults.release();
  await app.idle();

  expect(app.read(app.select.user.storeId)).toBe('2002');
  expect(app.read(app.select.user.isDelivery)).toBe(false);
  // The late answer must not cause a message about delivery on another screen either.
  expect(toastTexts()).not.toContainEqual(expect.stringMatching(/delivery/i));
});

const BRANDS_WITH_DELIVERY = ['ZAQ', 'Nobix'] as const;
const STREET = 'Enter Street Address';
const APARTMENT = 'Enter Apt, Suite or Floor';

/** Opens the search for a delivery address. `find` chooses the first suggestion, and `confirm` the address that it has found. */
async function openDeliverySearch(brand: (typeof BRANDS_WITH_DELIVERY)[number]) {
  const app = await openStoreList({ brand, signedIn: true }, FOR_DELIVERY);
  const { press, read, select } = app;
  if (brand === 'Nobix') await press('Continue');

  // Resolves once the street field is visible, so a test can read or fill the form right away.
  // `getAllByTestId` throws if there is no suggestion, so the fallback to `screen.root` is never
  // used.
  async function find(text: string) {
    typeSearch(text);
    await app.idle();
    await eventually(() => screen.getAllByTestId(/^store-/));
    await act(async () => fireEvent.press(screen.getAllByTestId(/^store-/)[0] ?? screen.root));
    await app.idle();
    await eventually(() => screen.getByPlaceholderText(STREET));
  }

  async function confirm() {
    // Moves the clock past the button's throttle, so that a test can confirm more than once.
    jest.setSystemTime(Date.now() + 1000);
    await press(brand === 'Nobix' ? "Let's Go!" : 'Confirm address');
    // If the form is invalid, nothing is stored, and this is still the empty object from the
    // start.
    return read(select.user.deliveryAddress);
  }

  return { ...app, find, confirm };
}

describe.each(BRANDS_WITH_DELIVERY)('an address that the map knows only in part, at %s,', (brand) => {
  // The map returns the street without a number, so "12" comes from the search text. Since the map
  // hasn't confirmed it, the field isn't locked and can be changed to 13.
  test('gets the house number that the customer has typed, and keeps it editable', async () => {
    const { find, fill, confirm } = await openDeliverySearch(brand);
    await find('12 Lakefront Tr');
    expect(screen.getByPlaceholderText(STREET)).toHaveDisplayValue('12 Lakefront Trail');
    expect(screen.queryByText(/house number/)).toBeNull();
    await fill(STREET, '13 Lakefront Trail');
    expect(await confirm()).toMatchObject({ addressLine1: '13 Lakefront Trail' });
  });

  // The second case starts with five digits, which must not be taken for a house number: the field
  // shows only the street, and the hint appears.
  test.each(['Lakefront Trail', '60605 Lakefront Trail'])('asks for the house number after "%s"', async (text) => {
    const { find, fill, confirm } = await openDeliverySearch(brand);
    await find(text);
    expect(screen.getByPlaceholderText(STREET)).toHaveDisplayValue('Lakefront Trail');
    expect(screen.getByText(/house number/)).toBeOnTheScreen();
    await fill(STREET, '14 Lakefront Trail');
    expect(await confirm()).toMatchObject({ addressLine1: '14 Lakefront Trail' });
  });

  // The map's answer below has no postal code and no city, only a borough. The ZIP code therefore
  // stays editable, and "Brooklyn" becomes the city.
  test('has the apartment from the map, a borough as its city, and a ZIP code that can be typed', async () => {
    const { find, fill, confirm, sandbox } = await openDeliverySearch(brand);
    // Builds one address component in the form of the geocoding answer, with the same long and
    // short name.
    const part = (long_name: string, ...types: string[]) => ({ long_name, short_name: long_name, types });
    const result = {
      place_id: 'brooklyn',
      geometry: { location: { lat: 41.8917, lng: -87.6035 } },
      address_components: [
        part('4B', 'subpremise'),
        part('77', 'street_number'),
        part('Bond Street', 'route'),
        part('Brooklyn', 'political', 'sublocality', 'sublocality_level_1'),
        part('New York', 'administrative_area_level_1', 'political'),
        part('US', 'country', 'political'),
      ],
    };
    sandbox.faults.add('GET /maps/api/place/details', { status: 200, body: { status: 'OK', result }, times: 9 });
    await find('77 W Madison');
    expect(screen.getByPlaceholderText(APARTMENT)).toHaveDisplayValue('4B');
    expect(screen.queryByText(/house number/)).toBeNull();

    // Four digits don't match the five that `schema` asks for, so the form doesn't submit. The
    // fifth digit makes it valid.
    await fill('Enter Zip Code', '1120');
    expect(await confirm()).toEqual({});
    await fill('Enter Zip Code', '11201');
    expect(await confirm()).toMatchObject({ addressLine2: '4B', city: 'Brooklyn', zipCode: '11201' });
  });
});

// Both sides have the same `placeId`, and "77" and "Bond Street" join to the saved street line, so
// the saved apartment is considered. An empty one gives way to "4B" from the map, while "5C",
// which the customer has entered, wins over it.
test('an address that was saved without the apartment that the map knows gets it when it is confirmed again', () => {
  const place = { placeId: 'bond', apartment: '4B', streetNumber: '77', street: 'Bond Street' };
  const saved = { placeId: 'bond', addressLine1: '77 Bond Street', addressLine2: '' };
  expect(addressValuesOf(place, saved).addressLine2).toBe('4B');
  expect(addressValuesOf(place, { ...saved, addressLine2: '5C' }).addressLine2).toBe('5C');
});
