/*
 * Exercises the orders tab through the running app: reordering, the list for each brand, paging,
 * failures, and what guests see before and after they sign in. Most tests seed a history with
 * `openOrders`; the guest tests place a real order in the sandbox instead, because guests have no
 * history to seed. The sandbox then plays the server: a test changes a status, a product or a
 * fault there, and the app must pick it up by its own reloads. Checks go through the screen, the
 * store's selectors, the logged events and the recorded requests.
 */
import { EOrderStatuses } from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import { act, screen, within } from '@testing-library/react-native';
import type { Brand } from '../../../../../testing/setBuild';
import {
  BURGER,
  eventsNamed,
  payWithoutAnswer,
  pressPayInStore,
  priceBag,
  typeGuestDetails,
} from '../../../../testing/checkout';
import { openScreen } from '../../../../testing/openScreen';
import { DELIVERY, FIRST_ORDER_ID, openOrders } from '../../../../testing/orders';
import type { App } from '../../../../testing/startApp';

const FULFILLED = { orderStatus: 'FULFILLED' };
/**
 * The parameters match what `map` passes, so a list of product ids can be mapped with it directly.
 * The price of 1 is a marker: a line that still costs 1 after a reorder has kept its old price.
 */
const line = (productId: string, index: number) => ({ lineItemId: index, productId, price: 1, quantity: 2 });

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  'a reorder at %s contains the same food for the same price',
  async (brand) => {
    const app = await openOrders([FULFILLED], { brand });
    const [order] = app.read(app.select.order.list);
    // Looked up once and kept, so that the second press hits the same button even if the first has
    // already begun to navigate.
    const button = screen.getByTestId('Button - Reorder');
    await app.user.press(button);
    await app.user.press(button);
    await app.idle();

    expect(app.currentRoute()?.name).toBe('BAG_SCREEN');
    // `toMatchObject` also compares the length of arrays, so a second event from the double press
    // would fail here.
    expect(eventsNamed('order')).toMatchObject([{ order_interaction: 'reorder', orderId: FIRST_ORDER_ID }]);
    await priceBag(app);
    const priced = app.read(app.select.tally.tallyOriginal);
    // An array as the second argument of `JSON.stringify` is a list of allowed keys, applied at
    // each depth and in this order. Line ids and prices are dropped, while nested `childItems` are
    // still compared.
    const foodOf = (items: unknown) => JSON.stringify(items, ['productId', 'quantity', 'childItems']);
    expect(foodOf(app.read(app.select.tally.items))).toBe(foodOf(order?.items));
    expect(priced.subTotal).toBe(order?.subTotal);
  },
);

test.each([
  { brand: 'Mervos', storeId: '1001' },
  { brand: 'ZAQ', storeId: '2001' },
  { brand: 'Nobix', storeId: '3001' },
] as const)(
  'a guest of $brand whose order got no response sees that the app is checking it, and sees the order once the phone is online',
  async ({ brand, storeId }) => {
    const app = await openScreen('ORDERS_SUMMARY', undefined, {
      brand,
      restaurant: storeId,
      // The order is paid in the store, which the store must offer before the app loads it.
      before: ({ catalog }) => catalog.changeStore(storeId, { payInStore: true }),
      async arrange(started) {
        typeGuestDetails(started);
        started.add(BURGER[brand]);
        await payWithoutAnswer(started, true, { pay: (paying) => pressPayInStore(paying, Date.now()) });
        // Keeps the phone offline when the screen opens, so that the app can't find out yet what
        // became of the order.
        phone.isOnline = false;
      },
    });
    expect(screen.getByText(/^We are still checking .*: 1 x /)).toBeOnTheScreen();
    // The notice must not stand next to a text that says there are no orders, whichever wording
    // the brand uses.
    expect(screen.queryByText(/placed any orders|no (recent )?orders/i)).toBeNull();

    // Two separate `act` calls let React finish the update for the offline state before the
    // connection returns; in a single call, both changes could be handled as one.
    await act(async () => phone.setOnline(false));
    await act(async () => phone.setOnline(true));
    await app.idle();
    expect(screen.getByTestId('Order 1 Container')).toBeOnTheScreen();
    expect(screen.queryByText(/^We are still checking/)).toBeNull();
  },
);

test('a reorder of food from a happy hour has the current price, even if the bag already contains something', async () => {
  // Bought at the helper's price of 1 under a special price type. The reorder must give 4.99, so
  // neither the old price nor its type may be carried over.
  const bought = { ...line('hearth-classic', 1), priceType: 'HAPPY_HOUR' };
  const app = await openOrders([{ ...FULFILLED, items: [bought] }]);
  await act(async () => app.add('garden-turkey'));

  await app.press('Button - Reorder');

  const lines = app.read(app.select.bag.items);
  // Checks for the line anywhere in the bag, because the turkey sandwich added before is in there
  // too.
  expect(lines.map(({ productId, price }) => [productId, price])).toContainEqual(['hearth-classic', 4.99]);
});

test.each([
  { brand: 'Mervos', first: 'Button - Select a location', stores: ['Pickup - 1001', 'Pickup - 1002'] },
  { brand: 'ZAQ', first: 'Button - Select a location', stores: ['Pickup Order - 2001', 'Pickup Order - 2002'] },
  { brand: 'Nobix', first: 'Button - Select a Location', stores: ['Order Now - 3001', 'Order Now - 3002'] },
] as const)(
  'if the chosen restaurant of $brand has run out of the food, the list and the details lead to another restaurant',
  async (row) => {
    const { brand, first, stores } = row;
    // The first restaurant has run out of the food, the second has it.
    const [soldOutAt, other] = stores;
    phone.permissions.location = 'granted';
    const app = await openOrders([{ ...FULFILLED, items: [line(BURGER[brand], 1)] }], {
      brand,
      restaurant: false,
      // The last four characters of the test ID are the store id: "Pickup - 1001" gives "1001".
      // The product stays available elsewhere, which the second half of the test relies on.
      before: ({ catalog }) => catalog.changeProduct(BURGER[brand], { isAvailable: false }, soldOutAt.slice(-4)),
    });
    await app.press(first);
    await app.press(soldOutAt);
    // Choosing a restaurant from a card must lead back to the list, where the card now explains
    // why a reorder isn't possible.
    expect(app.currentRoute()?.name).toBe('ORDERS_SUMMARY');
    expect(screen.getByText(/doesn’t have any of these items right now/)).toBeOnTheScreen();
    expect(screen.queryByTestId('Link - Reorder')).toBeNull();

    await app.press('View All Details');
    expect(screen.getByText(/doesn’t have any of these items right now/)).toBeOnTheScreen();
    await app.press('Select a different location');
    await app.press(other);
    // This time the choice began on the details, so the customer must land there again and not on
    // the list.
    expect(app.currentRoute()?.name).toBe('COMPLETED_ORDER_DETAILS');
    expect(screen.queryByText(/doesn’t have any of these items/)).toBeNull();
    await app.press('Reorder');
    // The quantity of 2 comes from the `line` helper.
    expect(app.lines()).toEqual([`101: 2 ${BURGER[brand]}`]);
  },
);

test('ZAQ’s past cards count hidden lines, show the day and time of the hand-over, and lead to the reorder of a cancelled order', async () => {
  // The last order below gets all four lines, the cancelled one just the final two, so the reorder
  // at the end can be told apart by its food.
  const items = ['rookie-burger', 'rookie-burger', 'pickle-chips', 'fudge-brownie'].map(line);
  const app = await openOrders(
    [
      {
        orderStatus: 'DELIVERY_CANCELLED',
        fulfillment: { ...DELIVERY, pickupTime: '2026-06-12T18:00:00-05:00' },
        items: items.slice(2),
      },
      { ...FULFILLED, isMBDP: true },
      { ...FULFILLED, items },
    ],
    { brand: 'ZAQ' },
  );
  expect(screen.getByTestId('xMoreItems')).toHaveTextContent('(1 More Items)');
  expect(screen.getByText(/details for this order are unavailable/)).toBeOnTheScreen();

  await app.press('Show More');
  // The time is given as 18:00 with its own offset of five hours behind UTC, and the card must
  // show it as 6:00 PM with the weekday.
  expect(screen.getByTestId('PickupType - DELIVERY')).toHaveTextContent('DELIVERY : Friday at 6:00 PM');

  await app.press('View All Details');
  expect(screen.getByText('Canceled')).toBeOnTheScreen();
  await app.press(' Button - Reorder');
  // These are the two products left by `items.slice(2)`, each with the helper's quantity of 2.
  expect(app.lines()).toEqual(['101: 2 pickle-chips', '201: 2 fudge-brownie']);
});

test('ZAQ’s card of a delivery in progress shows its destination', async () => {
  const deliveryAddress = { line1: '55 West Monroe Street', stateProvinceCode: 'IL', postalCode: '60603' };
  await openOrders([{ orderStatus: 'PREPARING_FOOD', fulfillment: DELIVERY, deliveryAddress }], { brand: 'ZAQ' });

  // Limits the search to the card, so that an address elsewhere on the screen can't pass or fail
  // the test.
  const card = within(screen.getByTestId('Order 1 Container'));
  expect(card.getByText('55 West Monroe Street, IL 60603')).toBeOnTheScreen();
  expect(card.queryByText(/124 West Madison/)).toBeNull();
});

test('Nobix lists current orders first, and loads older pages until the last order is shown', async () => {
  const tracked = { orderStatus: 'Preparing food', fulfillment: { ...DELIVERY, statusUrl: 'https://track.example/1' } };
  // With so many orders, the app must load another page. To keep the test fast, they are all current and have no items.
  const current = Array.from({ length: 100 }, () => ({ orderStatus: 'PAID', items: undefined }));
  // Together with the 100 current orders, the tracked one and the final one, this makes 8 + 100 +
  // 1 + 1 = 110 orders. Past orders stand on both sides of the current ones, so the heading and
  // the tracking link test the sorting too.
  const past = Array.from({ length: 8 }, () => FULFILLED);
  const app = await openOrders([...past, ...current, tracked, FULFILLED], { brand: 'Nobix' });

  expect(screen.getByTestId('Order title - Current')).toBeOnTheScreen();
  await app.press('Track Your Order');
  expect(phone.openedUrls).toEqual(['https://track.example/1']);

  await app.press('moreOrders');
  // The first press must already fetch the rest, ahead of need: `showMore` requests a page as soon
  // as the loaded orders wouldn't fill the next press.
  expect(app.read(app.select.order.list)).toHaveLength(110);
  await app.press('moreOrders');
  expect(screen.queryByTestId('moreOrders')).toBeNull();
  // Pages count from 0, since `useOrderPaging` treats `totalPages - 1` as the last one. Page 5 is
  // therefore the sixth, and no request may follow it.
  expect(app.sandbox.requests('GET /order/history').at(-1)?.query).toMatchObject({ page: '5' });
});

test('Nobix’s error page can load the orders again, and a later failure keeps them on screen', async () => {
  // The high count makes the fault outlast repeated requests, so it ends only when the test clears
  // it.
  const fail = ({ faults }: App['sandbox']) => faults.add('GET /order/history', { status: 400, times: 99 });
  const { open, press, sandbox } = await openOrders([FULFILLED], { brand: 'Nobix', before: fail });
  expect(screen.getByText('Something Went Wrong')).toBeOnTheScreen();

  sandbox.faults.clear();
  await press('Refresh');
  expect(screen.getByTestId('Order 1 Container')).toBeOnTheScreen();

  fail(sandbox);
  // Leaving and opening the screen again gives it focus anew, which starts a reload. That reload
  // fails, but the orders in the store must survive it.
  await open('MENU', undefined);
  await open('ORDERS_SUMMARY', undefined);
  expect(screen.getByTestId('Order 1 Container')).toBeOnTheScreen();
});

/** Places an order as a guest, and opens the list of orders. */
const openOrdersOfGuest = (brand: Brand) =>
  openScreen('ORDERS_SUMMARY', undefined, {
    brand,
    restaurant: true,
    // All three stores are changed, so the helper needn't know which of them belongs to the brand.
    before: ({ catalog }) => ['1001', '2001', '3001'].map((id) => catalog.changeStore(id, { payInStore: true })),
    async arrange(started) {
      started.add(BURGER[brand]);
      typeGuestDetails(started);
      // The bag must have a price before it can be paid, and the order must be settled before the
      // screen opens, or the list would still be waiting for it.
      await priceBag(started);
      pressPayInStore(started, Date.now());
      await started.settled();
    },
  });

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  'a guest at %s sees the current status of an order after returning to the page, and after a pull',
  async (brand) => {
    const app = await openOrdersOfGuest(brand);
    const [order] = app.read(app.select.order.list);
    const orderId = String(order?.orderId);
    await app.press('View All Details');

    // The status changes while another tab is in front, so the new one can appear only through a
    // reload on return.
    async function returnWhenOrderIs(status: EOrderStatuses) {
      await app.press('menu tab');
      app.sandbox.orders.setStatus(orderId, status);
      await app.press('orders tab');
    }

    await returnWhenOrderIs(EOrderStatuses.READY_FOR_PICKUP);
    expect(screen.getByText(/order is ready/i)).toBeOnTheScreen();

    // The first round checked the details page; after going back, the second checks the list. The
    // status moves backwards here, which shows that the app takes what the server says.
    await app.goBack();
    await returnWhenOrderIs(EOrderStatuses.PREPARING_FOOD);
    expect(screen.queryByText(/^ready$/i)).toBeNull();

    app.sandbox.orders.setStatus(orderId, EOrderStatuses.FULFILLED);
    // Tests can't pull the list down, so this calls the handler that the pull would call.
    await act(() => screen.getByTestId('ordersList').props.refreshControl.props.onRefresh());
    await app.idle();
    expect(screen.getByTestId('Button - Reorder')).toBeOnTheScreen();
  },
);

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  'a guest of %s who signs in after ordering still sees the order’s current status, even days later',
  async (brand) => {
    const app = await openOrdersOfGuest(brand);
    const [order] = app.read(app.select.order.list);
    // After signing in, the list also loads the account's history. The guest order must not be
    // lost in that reload, nor stop being updated.
    await act(() => app.signIn('sam@example.com'));
    expect(screen.queryByTestId('Button - Reorder')).toBeNull();

    app.sandbox.orders.setStatus(String(order?.orderId), EOrderStatuses.FULFILLED);
    async function comeBack() {
      await app.press('menu tab');
      await app.press('orders tab');
    }
    await comeBack();
    expect(screen.getByTestId('Button - Reorder')).toBeOnTheScreen();

    // Moves the clock ahead, so that an order kept just for a limited time after its purchase
    // would now be missing.
    app.setNow('2026-06-13T12:00:00-05:00');
    await comeBack();
    expect(screen.getByTestId('Button - Reorder')).toBeOnTheScreen();

    // Orders belong to the customer, so signing out must empty the list. `void` makes the callback
    // return nothing to `act`.
    await act(async () => void (await app.dispatch(app.endpoints.logout.initiate())));
    expect(app.read(app.select.order.list)).toEqual([]);
  },
);

// A restaurant is chosen here, so the start button leads to the menu and not to the list of
// stores.
test('no history is loaded for a guest, and the empty list leads to the menu', async () => {
  const app = await openScreen('ORDERS_SUMMARY', undefined, { restaurant: true });
  await app.press('startAnOrderButton');

  expect(app.sandbox.requests('GET /order/history')).toEqual([]);
  expect(eventsNamed('cta_click')).toMatchObject([{ page_title: 'Orders' }]);
  expect(app.currentRoute()?.name).toBe('MENU');
});
