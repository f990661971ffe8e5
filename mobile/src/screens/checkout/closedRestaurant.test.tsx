import { phone } from '@corvane/platform/testing';
import { act, screen } from '@testing-library/react-native';
import { openCheckout } from '../../../testing/openCheckout';
import { week } from '../../../testing/storeHours';

const EVENING = '2026-06-10T22:45:00-05:00';
const NIGHT = '2026-06-10T23:30:00-05:00';
const UNTIL_SUNDAY = [{ temporaryCloseDate: '2026-06-09T15:00:00-05:00', reOpenDate: '2026-06-14T12:00:00-05:00' }];
const UNTIL_JULY = [{ temporaryCloseDate: '2026-06-09T15:00:00-05:00', reOpenDate: '2026-07-01T12:00:00-05:00' }];

test("a Mervos restaurant that takes no scheduled orders can't be ordered from while it is closed", async () => {
  await openCheckout({
    restaurant: '1003',
    now: EVENING,
    before: ({ flags }) => flags.setRemoteConfig({ showFutureOrder: false }),
  });
  expect(screen.getAllByText('This location is closed and takes no orders right now.')).toHaveLength(2);
});

test.each([
  ['Mervos', '1003', '2026-06-10T21:45:00-05:00'],
  ['ZAQ', '2003', '2026-06-10T23:45:00-05:00'],
] as const)('in its last minutes, a %s restaurant is not called closed', async (brand, restaurant, now) => {
  await openCheckout({ brand, restaurant, now });
  expect(screen.getByText(/an order for a future date & time because it is too late for tonight/)).toBeOnTheScreen();
  expect(screen.queryByText(/store is closed/)).toBeNull();
});

test('Nobix offers pickup after the last delivery of the night', async () => {
  const app = await openCheckout({
    brand: 'Nobix',
    now: '2026-06-10T20:30:00-05:00',
    isDelivery: true,
    before({ catalog }) {
      const services = catalog.storesOf('NOBIX').find(({ storeId }) => storeId === '3001')?.services ?? [];
      const hours = week('11:00-20:00');
      catalog.changeStore('3001', {
        services: services.map((service) => (service.serviceType === 'DELIVERY' ? { ...service, hours } : service)),
      });
    },
  });
  expect(screen.queryByText(/no more orders|not taking orders/)).toBeNull();
  await app.press('Order for pickup');
  expect(app.read(app.select.tally.isPayable)).toBe(true);
});

test.each`
  brand       | restaurant | now          | change                                         | reason
  ${'Nobix'}  | ${'3003'}  | ${EVENING}   | ${{}}                                          | ${/takes no more orders for tonight/}
  ${'Nobix'}  | ${'3003'}  | ${NIGHT}     | ${{}}                                          | ${/is closed/}
  ${'ZAQ'}    | ${'2003'}  | ${undefined} | ${{ exceptions: UNTIL_SUNDAY }}                | ${/is closed/}
  ${'ZAQ'}    | ${'2003'}  | ${undefined} | ${{ exceptions: UNTIL_JULY }}                  | ${/is closed/}
  ${'Mervos'} | ${'1003'}  | ${undefined} | ${{ exceptions: UNTIL_JULY }}                  | ${/is closed/}
  ${'ZAQ'}    | ${'2003'}  | ${undefined} | ${{ additionalFeatures: { isOffline: true } }} | ${/is offline/}
  ${'Mervos'} | ${'1003'}  | ${undefined} | ${{ facilityStatus: 'TEMP_CLOSED' }}           | ${/is temporarily closed/}
`('checkout says that a $brand restaurant $reason, and leads to another one', async (row) => {
  const { brand, restaurant, now, change, reason } = row;
  const before: NonNullable<Parameters<typeof openCheckout>[0]>['before'] = ({ catalog }) =>
    catalog.changeStore(restaurant, change);
  const app = await openCheckout({ brand, restaurant, now, before });

  expect(screen.getAllByText(reason)[0]).toBeOnTheScreen();
  await app.press('Select a different location');

  expect(app.rootRoutes()).toContain('LOCATIONS_STACK');
});

test.each([
  ['Mervos', '1001', { additionalFeatures: { isOffline: true } }],
  ['ZAQ', '2001', { additionalFeatures: { isOffline: true } }],
  ['ZAQ', '2001', { orderAheadAvailable: false }],
  ['Nobix', '3001', { additionalFeatures: { isOffline: true } }],
] as const)(
  'a %s restaurant that stops online orders during checkout says so beside the pay buttons',
  async (brand, restaurant, change) => {
    const app = await openCheckout({ brand });
    app.sandbox.catalog.changeStore(restaurant, change);
    await act(async () => void app.dispatch(app.slices.tally.actions.cleanTallyResponse()));
    await app.idle();

    expect(screen.getAllByText(/^This location is offline/)).toHaveLength(2);
    expect(screen.queryByText(/closed during the selected date/)).toBeNull();
    await app.press('Select a different location');
    expect(app.rootRoutes()).toContain('LOCATIONS_STACK');
  },
);

test('a restaurant that takes neither deliveries nor pickups any more leads to another one', async () => {
  const app = await openCheckout({ brand: 'ZAQ', isDelivery: true });
  app.sandbox.catalog.changeStore('2001', { isDeliveryEnabled: false, orderAheadAvailable: false });
  await comeBack(app);
  expect(screen.queryByText('Order for pickup')).toBeNull();
  await app.press('Select a different location');
  expect(app.rootRoutes()).toContain('LOCATIONS_STACK');
});

test("a pickup is priced, even if the back end rejects the delivery's times after the customer has switched", async () => {
  const app = await openCheckout({ brand: 'ZAQ', isDelivery: true });
  app.sandbox.catalog.changeStore('2001', { isDeliveryEnabled: false });
  await comeBack(app);
  app.sandbox.faults.add('GET /order/DELIVERY/timeslots', { isHeld: true });
  await act(async () => void app.dispatch(app.slices.tally.actions.requestNewPrice()));
  await app.until(() => app.sandbox.faults.heldCount());

  await app.user.press(screen.getAllByText('Order for pickup')[0] ?? screen.root);
  app.sandbox.faults.release();
  await app.idle();
  expect(app.read(app.select.tally.isPayable)).toBe(true);
});

async function comeBack(app: Awaited<ReturnType<typeof openCheckout>>) {
  await act(async () => phone.setAppState('background'));
  await act(async () => phone.setAppState('active'));
  await app.idle();
}

describe.each([
  ['Mervos', '1001'],
  ['ZAQ', '2001'],
  ['Nobix', '3001'],
] as const)('a %s restaurant', (brand, restaurant) => {
  test.each(['CHECKOUT', 'BAG_SCREEN'] as const)('that stops delivering offers pickup at %s', async (place) => {
    const app = await openCheckout({ brand, isDelivery: true });
    if (place === 'BAG_SCREEN') await app.open('BAG_SCREEN', undefined);
    app.sandbox.catalog.changeStore(restaurant, { isDeliveryEnabled: false });
    await comeBack(app);
    expect(screen.getAllByText(/doesn’t deliver right now/)[0]).toBeOnTheScreen();
    expect(screen.queryByText(/not taking orders|^Closed$|is offline/)).toBeNull();

    await app.press('Order for pickup');
    expect(screen.getByText('Your order is now for pickup')).toBeOnTheScreen();
    if (place === 'BAG_SCREEN') await app.press('CheckoutButton');
    expect(app.currentRoute()?.name).toBe('CHECKOUT');
    expect(app.read(app.select.tally.isPayable)).toBe(true);
    expect(app.sandbox.requests('POST /bag/tally').at(-1)).toMatchObject({
      status: 200,
      body: { fulfillmentType: 'PICKUP', locationId: restaurant },
    });
  });

  test('that stops delivering while checkout is in front offers pickup at once', async () => {
    const app = await openCheckout({ brand, isDelivery: true });
    app.sandbox.catalog.changeStore(restaurant, { isDeliveryEnabled: false });
    await act(async () => void app.dispatch(app.slices.tally.actions.requestNewPrice()));
    await app.idle();
    expect(screen.queryByText(/is offline/)).toBeNull();
    expect(screen.getAllByText('Order for pickup')[0]).toBeOnTheScreen();
  });

  test('that leaves the directory while checkout is in front is closed there', async () => {
    const app = await openCheckout({ brand });
    app.sandbox.catalog.setListed(restaurant, false);
    await act(async () => void app.dispatch(app.slices.tally.actions.requestNewPrice()));
    await app.idle();
    expect(screen.getByText('This location no longer takes online orders.')).toBeOnTheScreen();
  });

  test('that has left the directory is closed, until it is listed again', async () => {
    const app = await openCheckout({ brand });
    app.sandbox.catalog.setListed(restaurant, false);
    await comeBack(app);
    expect(screen.getAllByText('This location no longer takes online orders.')[0]).toBeOnTheScreen();
    expect(screen.queryByText(/technical difficulties|calling/)).toBeNull();

    await app.press(/^select a different location$/i);
    expect(app.rootRoutes()).toContain('LOCATIONS_STACK');
    await app.goBack();

    app.sandbox.catalog.setListed(restaurant, true);
    await comeBack(app);
    expect(screen.queryByText('This location no longer takes online orders.')).toBeNull();
  });
});

test.each([
  ['Mervos', '1001', '1003'],
  ['ZAQ', '2001', '2003'],
  ['Nobix', '3001', '3003'],
] as const)('%s asks before a deal is lost with its restaurant', async (brand, restaurant, other) => {
  const app = await openCheckout({ brand, arrange: (started) => started.redeem('one-store') });
  expect(app.read(app.select.user.storeId)).toBe(restaurant);
  await act(() => app.pickRestaurant(other));
  await app.idle();
  expect(screen.getByText(/not available at this location/)).toBeOnTheScreen();
  await app.press('Remove Card - modalCloseButton');
  expect(app.currentRoute()?.name).toBe('BAG_SCREEN');

  await app.open('CHECKOUT', { showAsapTime: true });
  await app.press('Checkout now');
  expect(app.currentRoute()?.name).toBe('CHECKOUT');
  expect(app.read(app.select.tally.isPayable)).toBe(true);
  expect(app.read(app.select.bag.appliedDiscounts)).toEqual([]);
});
