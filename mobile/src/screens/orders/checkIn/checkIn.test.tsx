/*
 * Plays the check-in through the app against a sandboxed backend, as the brand Nobix. The tests
 * open the orders page with chosen orders, set the phone's position and location permission, press
 * buttons, and then look at texts, routes, toasts and recorded requests. Trouble is produced in
 * the sandbox: faults break off or hold a request, and an order's status can change without the
 * app knowing. `driveTo` reads the sandbox's catalogue, so the app has to be opened before the
 * phone can be moved to a restaurant.
 */
import { EOrderStatuses } from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { TextInput } from 'react-native';
import { eventsNamed } from '../../../../testing/checkout';
import { DELIVERY, FIRST_ORDER_ID, lastToast, openOrders } from '../../../../testing/orders';

/** Some orders have no status besides this text. */
const WAITING = { displayStatus: 'Preparing food' };
const CHECK_IN = 'POST /visit/checkin';

type Visitor = Awaited<ReturnType<typeof openOrders>>;

/**
 * Puts the phone exactly on the restaurant's coordinates. A missing coordinate becomes 0, so use
 * it for restaurants that have both.
 */
function driveTo({ sandbox }: Visitor, storeId: string) {
  const { latitude = 0, longitude = 0 } = sandbox.catalog.storeOf('NOBIX', storeId).contactDetails ?? {};
  phone.position = { latitude, longitude };
}

test('a customer who grants the location permission at the restaurant can check in after three failed attempts', async () => {
  const app = await openOrders([WAITING], { brand: 'Nobix' });
  driveTo(app, '3001');
  await app.press('Check In');
  await app.press('Continue');

  async function confirm(stall: string) {
    await app.fill('stallNumber', stall);
    await app.press('Confirm Stall Number');
  }

  // The sandbox rejects 99 as an invalid stall and 13 as an unavailable one, which leads to two
  // different branches of the screen's `confirm`.
  await confirm('99');
  expect(lastToast()).toMatch(/invalid stall number/);
  // Opening the information page takes the focus away from the stall screen, and that must hide
  // the toast.
  await app.press('CheckIn InRange - insidePickup');
  expect(screen.queryByText(/invalid stall number/)).toBeNull();
  await app.press('CheckIn Info - Button');

  await confirm('13');
  expect(screen.getByText('This Stall Is Currently Unavailable')).toBeOnTheScreen();
  await app.press('Got It');
  // Unlike the invalid 99, an unavailable number stays in the field, since it may work later.
  expect(screen.getByTestId('stallNumber')).toHaveDisplayValue('13');

  // The request breaks off before an answer, so the error has no code. The high count makes
  // repeated requests fail as well.
  app.sandbox.faults.add(CHECK_IN, { breakOff: 'before', times: 99 });
  await confirm('7');
  expect(screen.getByText('Connection issues')).toBeOnTheScreen();
  await app.press('Got It');

  app.sandbox.faults.clear();
  // The letter must be dropped on the way: "7a" becomes "7" in the field and the number 7 in the
  // request body.
  await confirm('7a');
  expect(screen.getByText('You successfully checked in.')).toBeOnTheScreen();
  await app.press('Got It');
  expect(app.sandbox.requests(CHECK_IN).at(-1)).toMatchObject({
    status: 200,
    body: { fulfillment: { visit: { locationIdentifier: 7 } } },
  });
  // The check-in pages must be gone from the root stack, not merely covered by the tabs.
  expect(app.rootRoutes()).toEqual(['APP_TABS']);
  expect(screen.getByText('Stall #7')).toBeOnTheScreen();
  expect(screen.queryByTestId('Check In Order')).toBeNull();
});

test('a press on the field selects a stall number that was sent, but not one that is still being typed', async () => {
  phone.permissions.location = 'granted';
  const app = await openOrders([WAITING], { brand: 'Nobix' });
  driveTo(app, '3001');
  await app.press('Check In');
  // `jest.mocked` only changes the type, so this relies on `setSelection` already being a mock.
  const select = jest.mocked(TextInput.prototype.setSelection);
  // Clears earlier calls first, so that the result tells about this one focus event.
  const isSelectedByTap = () => {
    select.mockClear();
    fireEvent(screen.getByTestId('stallNumber'), 'focus');
    return select.mock.calls.length > 0;
  };

  // One digit that was never sent is neither complete nor sent, so typing must continue behind it.
  await app.fill('stallNumber', '1');
  expect(isSelectedByTap()).toBe(false);
  await app.fill('stallNumber', '13');
  await app.press('Confirm Stall Number');
  await app.press('Got It');
  expect(isSelectedByTap()).toBe(true);
});

test('a response that arrives after the customer has gone back doesn’t change the page', async () => {
  phone.permissions.location = 'granted';
  const app = await openOrders([WAITING], { brand: 'Nobix' });
  driveTo(app, '3001');

  // Holds the answer to a request, goes back while it is pending, and only then lets it arrive.
  // The late answer must not open or close a page. Clearing the faults afterwards lets the next
  // request through.
  async function leaveDuring(request: string, button: string) {
    app.sandbox.faults.add(request, { isHeld: true });
    await act(async () => fireEvent.press(screen.getByText(button)));
    // Two root routes mean that a check-in page lies on top of the tabs, so there is something to
    // go back from.
    await waitFor(() => expect(app.rootRoutes()).toHaveLength(2));
    await act(async () => app.navigationRef.current?.goBack());
    app.sandbox.faults.release();
    app.sandbox.faults.clear();
    await app.idle();
    expect(app.rootRoutes()).toEqual(['APP_TABS']);
  }

  await leaveDuring('GET /order/history', 'Check In');
  await app.press('Check In');
  await app.fill('stallNumber', '7');
  await leaveDuring(CHECK_IN, 'Confirm Stall Number');
  // Going back doesn't cancel the check-in: once the held answer arrives, the order shows its
  // stall.
  expect(screen.getByText('Stall #7')).toBeOnTheScreen();
});

test('a customer who has arrived can check in before a slow order history has loaded', async () => {
  phone.permissions.location = 'granted';
  const app = await openOrders([WAITING], { brand: 'Nobix' });
  driveTo(app, '3001');
  app.sandbox.faults.add('GET /order/history', { isHeld: true });

  await act(async () => fireEvent.press(screen.getByText('Check In')));
  // The history is still held at this point, so the field has to appear without it. The timeout is
  // far above the library's default of one second, which leaves the app time to stop waiting.
  await waitFor(() => expect(screen.getByTestId('stallNumber')).toBeOnTheScreen(), { timeout: 12_000 });
  app.sandbox.faults.release();
});

test('a customer who is far away or at the wrong restaurant can’t check in', async () => {
  phone.permissions.location = 'granted';
  const app = await openOrders([WAITING], { brand: 'Nobix' });
  // Leaves one restaurant in the catalogue without a complete position, which must not upset the
  // checks that follow.
  delete app.sandbox.catalog.storeOf('NOBIX', '3002').contactDetails?.latitude;
  await app.open('LOCATIONS', {});
  await app.goBack();

  // First the phone is far away, then it is at 3003 while the order belongs to 3001. The two cases
  // show different pages, and just one of the two attempts may log the event.
  phone.position = { latitude: 43, longitude: -89 };
  await app.press('Check In');
  expect(screen.getByText('Almost There!')).toBeOnTheScreen();
  await app.press('Got It');

  driveTo(app, '3003');
  await app.press('Check In');
  expect(screen.getByText('Whoops!')).toBeOnTheScreen();
  await app.press('Got It');

  expect(eventsNamed('check_in_wrong_location')).toHaveLength(1);
  expect(screen.getByTestId('Check In Order')).toBeOnTheScreen();
});

test('if the position of the order’s restaurant is unknown, the customer can check in anywhere, without sharing theirs', async () => {
  // The order's store data holds nothing but an id, so there is no position to compare with. The
  // stall field opens without the "Continue" step that asks for the location.
  const app = await openOrders([{ ...WAITING, storeData: { storeId: '3001' } }], { brand: 'Nobix' });
  await app.press('Check In');
  expect(screen.getByTestId('stallNumber')).toBeOnTheScreen();
});

test.each([1, 2])(
  'without a position, a customer with %i orders can try again or check in without it',
  async (count) => {
    phone.permissions.location = 'granted';
    // The permission is granted but no position is known, which is the second way for
    // `isPositionMissing` to become true.
    phone.position = undefined;
    const app = await openOrders(Array(count).fill(WAITING), { brand: 'Nobix' });
    await app.press('Check In');
    expect(screen.getByText('We Can’t Find You')).toBeOnTheScreen();

    // The position is known from here on, so "Try Again" has to run the whole decision afresh: one
    // order leads to the stall number, two lead to the red button.
    driveTo(app, '3001');
    await app.press('Try Again');
    expect(screen.getByText(count > 1 ? 'Multiple Orders!' : 'My Stall Number')).toBeOnTheScreen();
    await app.goBack();

    phone.position = undefined;
    await app.press('Check In');
    await app.press('Use the Red Button');
    expect(screen.getByText(/^Your pick up instructions have changed. Locate the red button/)).toBeOnTheScreen();
    await app.press('Got It');
    // The red button checks in one order, so one button disappears: 1 order leaves 0, and 2 leave
    // 1.
    expect(screen.queryAllByTestId('Check In Order')).toHaveLength(count - 1);
  },
);

/**
 * Both names hold only while the tests' clock stands between these two times.
 */
const TOMORROW = '2026-06-11T17:00:00Z';
const YESTERDAY = '2026-06-09T17:00:00Z';

test('a customer can check in for an order while other orders are for later, for delivery or at another restaurant', async () => {
  phone.permissions.location = 'granted';
  // None of these may count as a second order to collect here. If one did, "Multiple Orders!"
  // would appear in place of the stall field.
  const others = [
    { ...WAITING, fulfillment: DELIVERY },
    { orderStatus: 'POS_SUBMITTED', pickupTimeType: 'FUTURE', fulfillment: { pickup: { pickupTime: TOMORROW } } },
    { ...WAITING, storeData: { storeId: '3003' } },
    // An old order that the restaurant has never closed.
    { ...WAITING, fulfillment: { pickup: { pickupTime: YESTERDAY } } },
  ];
  const app = await openOrders([WAITING, ...others], { brand: 'Nobix' });
  driveTo(app, '3001');
  await app.press('Check In');
  expect(screen.getByTestId('stallNumber')).toBeOnTheScreen();
});

test.each([
  [EOrderStatuses.CANCELLED, 'This order has been canceled.'],
  [EOrderStatuses.FULFILLED, 'This order has already been picked up.'],
])(
  'if the order is %s by now, the check-in says so, before or after the stall number is entered',
  async (status, text) => {
    phone.permissions.location = 'granted';
    const app = await openOrders([WAITING, WAITING], { brand: 'Nobix' });
    driveTo(app, '3001');
    // Changes the status in the sandbox alone, so the app still lists the order as waiting when
    // the button is pressed.
    app.sandbox.orders.setStatus(FIRST_ORDER_ID, status);
    await app.press('Check In');
    expect([app.rootRoutes(), lastToast()]).toEqual([['APP_TABS'], text]);
    // Without this, the toast of the first half could satisfy the last check.
    phone.toasts = [];

    await app.press('Check In');
    // This time the order ends while the stall screen is already open, so the news comes with the
    // failed check-in.
    app.sandbox.orders.setStatus('450002', status);
    await app.fill('stallNumber', '7');
    await app.press('Confirm Stall Number');

    expect([app.rootRoutes(), lastToast()]).toEqual([['APP_TABS'], text]);
    expect(screen.queryByTestId('Check In Order')).toBeNull();
  },
);

test('a customer who refuses the location permission can try again, or use the red button', async () => {
  const app = await openOrders([WAITING, WAITING], { brand: 'Nobix' });
  // Set after the orders have opened, so the refusal is met during the check-in itself.
  phone.permissions.location = 'blocked';

  async function refuse() {
    await app.press('Continue');
    await act(async () => phone.pressAlertButton('Cancel'));
    expect(screen.getByText('We Can’t Find You')).toBeOnTheScreen();
  }

  await app.press('Check In');
  await refuse();
  await app.goBack();
  // Refusing and going back must not check in either order; that takes the red button below.
  expect(screen.getAllByTestId('Check In Order')).toHaveLength(2);

  await app.press('Check In');
  await refuse();
  await app.press('Try Again');
  await refuse();
  await app.press('Use the Red Button');
  await app.press('Got It');
  expect(screen.getAllByTestId('Check In Order')).toHaveLength(1);
});

test('a customer with several orders to collect is asked to press the red button', async () => {
  phone.permissions.location = 'granted';
  const app = await openOrders([WAITING, WAITING], { brand: 'Nobix' });
  driveTo(app, '3001');
  await app.press('Check In');
  expect(screen.getByText('Multiple Orders!')).toBeOnTheScreen();
  await app.press('Got It');

  expect(screen.getAllByTestId('Check In Order')).toHaveLength(1);
  // With the red button the arrival is saved on the phone alone, so no check-in request may go
  // out.
  expect(app.sandbox.requests(CHECK_IN)).toEqual([]);
});
