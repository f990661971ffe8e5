/*
 * Tests the details of an order through the running app, against a sandbox backend and a simulated
 * phone. A test typically seeds or places orders, opens a screen by its route and reads what is
 * shown, and some then change the backend or the store to see whether the screen follows. Several
 * tests run for each brand, because texts, footers and cards differ between them. The recurring
 * concerns are that prices and changes to a dish stay as they were ordered, that a stale status is
 * replaced, and that screens cope with an order that disappears.
 */
import { callsTo, phone } from '@corvane/platform/testing';
import { act, screen } from '@testing-library/react-native';
import { eventsNamed, orderOutcome, placeOrder, pressPayByCard } from '../../../../testing/checkout';
import { holdTimers } from '../../../../testing/clock';
import { aChoice, aSelection } from '../../../../testing/menuBuilders';
import { openCheckout, shownTotals, textOf } from '../../../../testing/openCheckout';
import { openScreen } from '../../../../testing/openScreen';
import { DELIVERY, FIRST_ORDER_ID, lastToast, openOrders } from '../../../../testing/orders';
import type { App } from '../../../../testing/startApp';

const orderId = FIRST_ORDER_ID;
const PAID_LATER = { paymentType: 'PAY_AT_LOCATION' };
const HAPPY_HOUR = '2026-06-10T15:00:00-05:00';

/**
 * The quotes in the search text make it match only a complete JSON string, so an event whose name
 * merely contains the word isn't counted.
 */
const purchases = () =>
  callsTo('customerData', 'logCommerceEvent').filter(([event]) => JSON.stringify(event).includes('"purchase"'));

/**
 * `getAllByTestId` throws if there is no match, so comparing two empty lists can't let a test
 * pass.
 */
const shownLinePrices = () => screen.getAllByTestId(/-reviewOrderItemPrice$/).map(textOf);

// The first list is added twice per product, the second once per product to form a deal. ZAQ has
// an empty second list, so no deal is redeemed there. The clock is set to a fixed hour so that
// prices depending on the time come out the same on each run.
test.each([
  ['Mervos', ['garden-turkey', 'mini-pork'], ['mini-chicken', 'mini-ham']],
  ['ZAQ', ['stadium-nachos'], []],
  ['Nobix', ['corn-dog', 'blue-comet-slush-large'], ['glovebox-wrap', 'spark-plug-wrap']],
] as const)(
  '%s shows the same prices at checkout, on both details screens and on the order’s card',
  async (brand, reduced, pair) => {
    const app = await openCheckout({
      brand,
      now: HAPPY_HOUR,
      before: ({ flags }) => flags.setExperiments({ enable_clear_location_data: { enabled: false } }),
      arrange(started) {
        for (const productId of reduced) started.add(productId, { quantity: 2 });
        for (const productId of pair) started.add(productId);
        if (pair.length > 0) started.redeem('pair');
      },
    });
    // Totals and line prices must be read before paying, since they are the reference for
    // everything shown after the order is placed.
    const inCheckout = shownTotals();
    const linePrices = shownLinePrices();
    await act(async () => pressPayByCard(app));
    await app.idle();
    const placed = { orderId: String((await orderOutcome(app)).data?.confirmationNumber) };

    // Checkout also has a row for a tip of $0.00, and the details also have a row for the payment.
    const rows = Object.fromEntries(Object.entries(inCheckout).filter(([, value]) => value !== '$0.00'));
    // Both routes must show the same rows as checkout. `Payment` is taken out first, because the
    // comparison is exact and checkout has no such row.
    for (const route of ['ORDER_DETAILS', 'COMPLETED_ORDER_DETAILS'] as const) {
      await app.open(route, placed);
      const { Payment: _payment, ...shown } = shownTotals();
      expect(shown).toEqual(rows);
      expect(shownLinePrices()).toEqual(linePrices);
    }
    await app.open('ORDERS_SUMMARY', undefined);
    expect(screen.getAllByTestId(/^OrderTotal/)[0]).toHaveTextContent(inCheckout.Total ?? '');
    // The order history has loaded in the meantime. It contains less about the deal than the bag did.
    await app.open('ORDER_DETAILS', placed);
    expect(shownLinePrices()).toEqual(linePrices);
    // Opening the details several times must not log the purchase again, so the count is checked
    // at the very end.
    expect(purchases()).toHaveLength(1);
  },
);

// The other restaurant doesn't sell the dish, or makes it without the removed ingredient.
test.each([
  ['Mervos', '1046', 'woodland-melt', aChoice('with-bacon', { price: 1.29 }), aChoice('with-swiss', { quantity: 0 })],
  ['ZAQ', '2046', 'red-card-burger', aChoice('with-bacon', { price: 1.5 }), aChoice('with-jalapenos', { quantity: 0 })],
  // Here, the burger keeps its jalapeños. The app must not list them as an addition, although this restaurant's menu
  // lacks the burger.
  [
    'ZAQ',
    '2046',
    'red-card-burger',
    aChoice('with-bacon', { price: 1.5 }),
    aChoice('with-grilled-onions', { quantity: 0 }),
  ],
  [
    'ZAQ',
    '2046',
    'fast-break-chicken',
    aChoice('with-bacon', { price: 0.9 }),
    aChoice('with-pickles', { quantity: 0 }),
  ],
  [
    'Mervos',
    '1046',
    'porch-pulled-pork',
    aChoice('with-bacon', { price: 1.29 }),
    aChoice('with-pickles', { quantity: 0 }),
  ],
  ['Nobix', '3046', 'coastal-burger', aChoice('add-bacon', { price: 1.1 }), aChoice('no-tomato')],
  ['Nobix', '3046', 'bacon-roadster', aChoice('add-avocado', { price: 0.9 }), aChoice('no-onions')],
] as const)(
  '%s names the same additions and removals if restaurant %s is chosen: %s',
  async (brand, store, id, added, removed) => {
    const app = await openScreen('MENU', undefined, { brand, restaurant: true, signedIn: true });
    // Takes the first group of the default recipe that has any choices. The remaining default
    // choices are then sent along unchanged, so that the order differs from the recipe only by the
    // one addition and the one removal.
    const recipe = app
      .read(app.select.product.defaultChoices(id))
      .modifierGroups?.find((group) => group.modifiers?.length);
    const others = recipe?.modifiers?.filter(({ productId }) => productId !== removed.productId) ?? [];
    const toppings = aSelection(brand === 'Nobix' ? 'make-it-yours' : 'add-toppings', added);
    app.add(id, { modifierGroups: [...toppings, ...aSelection('comes-with', ...others, removed)] });
    const placed = { orderId: String((await act(() => placeOrder(app))).orderId) };

    const seen = [];
    // The same order is opened twice, first with the default restaurant and then with the one from
    // the table. Only the chosen restaurant changes in between, so any difference comes from its
    // menu.
    for (const restaurant of [undefined, store]) {
      await act(() => app.pickRestaurant(restaurant));
      await app.open('ORDER_DETAILS', placed);
      seen.push([
        shownLinePrices(),
        screen.queryAllByText(/Bacon$|Avocado|Swiss|Jalapeños|Onions|Tomato|Pickles|Pepper|Beef/).map(textOf),
      ]);
    }
    expect(seen[1]).toEqual(seen[0]);
    // Equal lists alone would also pass if both were empty. Two entries mean that one addition and
    // one removal were really shown.
    expect(seen[0]?.[1]).toHaveLength(2);
  },
);

// A choice with quantity 0 looks like a removal, but bacon and extra cheese were extras that
// aren't part of the burger. The exact comparison fails if either shows up as "No ..." beside the
// tomato.
test('Nobix lists only real removals if another restaurant, which lacks the burger, is chosen', async () => {
  const app = await openScreen('MENU', undefined, { brand: 'Nobix', restaurant: true, signedIn: true });
  // The customer has added bacon and extra cheese, and then changed both back.
  app.add('coastal-burger', {
    modifierGroups: [
      ...aSelection('make-it-yours', aChoice('add-bacon', { quantity: 0 })),
      ...aSelection('comes-with', aChoice('extra-cheese', { quantity: 0 }), 'no-tomato'),
    ],
  });
  const placed = { orderId: String((await act(() => placeOrder(app))).orderId) };
  await act(() => app.pickRestaurant('3046'));
  await app.open('ORDER_DETAILS', placed);
  expect(screen.getAllByText(/^No /).map(textOf)).toEqual(['No Tomato']);
});

test('Nobix shows no row for a removed ingredient whose name is unknown until the menu has loaded', async () => {
  const app = await openScreen('MENU', undefined, { brand: 'Nobix', restaurant: true, signedIn: true });
  app.add('banana-shake-medium', {
    modifierGroups: aSelection('cherry-on-top', aChoice('with-cherry', { quantity: 0 })),
  });
  const placed = { orderId: String((await act(() => placeOrder(app))).orderId) };
  await app.open('ORDER_DETAILS', placed);
  // Checks that the row exists while the menu is loaded. Without this, its absence after the menu
  // is emptied would prove nothing.
  expect(screen.getByText('No Cherry')).toBeOnTheScreen();

  await act(async () => app.dispatch(app.slices.menu.actions.setProducts({})));
  expect(screen.getByText('Banana Shake')).toBeOnTheScreen();
  // The pattern matches a row that says "No" with nothing after it, which is what a missing name
  // would leave behind. The product's own name must survive the emptied menu.
  expect(screen.queryByText(/^No\s*$/)).toBeNull();
});

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  '%s shows the items, fees and payment with which an order was placed',
  async (brand) => {
    // No menu has this product, so its name can only come from the order's own `description`.
    const gone = { lineItemId: 101, productId: 'gone', description: 'Old Shake', price: 3, quantity: 1 };
    const fees = [
      { type: 'BAG', name: 'Bag', amount: 0.1 },
      { type: 'CITY', name: 'City', amount: 0.1, legalDisclaimer: 'By law.' },
    ];
    const order = {
      orderStatus: 'PAID',
      email: 'guest@example.com',
      items: [gone],
      fees,
      multiplePayments: [PAID_LATER],
    };
    // The amounts add up: 3.00 for the item, 0.10 for each of two fees and a tip of 2.00 make
    // 5.20. The asterisk expected after "City" marks the fee with a legal disclaimer, and "Bag"
    // has none.
    const app = await openOrders([{ ...order, subTotal: 3, total: 5.2, appliedTips: { serverTip: 2 } }], { brand });
    await app.open('ORDER_DETAILS', { orderId });

    expect(screen.getByText('guest@example.com.')).toBeOnTheScreen();
    expect(screen.getByTestId('Old Shake-reviewOrderItemName')).toHaveTextContent('Old Shake');
    expect(Object.values(shownTotals())).toContain('$2.00');
    expect(Object.keys(shownTotals())).toEqual(expect.arrayContaining(['Bag', 'City *']));
    expect(screen.queryByText('Paid With')).toBeNull();
    expect(screen.getByText('Pay In Store')).toBeOnTheScreen();
  },
);

// With the menu in front, clearing the orders must not move the customer. The details screen is
// still in its stack, so it closes when that stack is next opened, which leads to the home screen.
// Opening the stack once more then shows the list.
test('if its order is gone, a details screen closes only when it is in front', async () => {
  const app = await openOrders([{ orderStatus: 'PAID' }]);
  await app.open('ORDER_DETAILS', { orderId });
  await app.press('menu tab');
  await act(async () => void app.dispatch(app.core.clearAllOrders()));
  expect(app.currentRoute()?.name).toBe('MENU');

  await app.open('ORDERS_STACK', undefined);
  expect(app.currentRoute()?.name).toBe('HOME');
  await app.open('ORDERS_STACK', undefined);
  expect(app.currentRoute()?.name).toBe('ORDERS_SUMMARY');
});

test('the sheet with an order’s restaurant closes when the order is gone', async () => {
  const app = await openOrders([{ orderStatus: 'PAID' }]);
  await app.open('ORDER_DETAILS', { orderId });
  await app.press('Have a question?');
  expect(app.currentRoute()?.name).toBe('STORE_INFO');
  await act(async () => void app.dispatch(app.core.clearAllOrders()));
  // The sheet is a route of the root navigator, above the tabs. Only the tabs may remain there.
  expect(app.rootRoutes()).toEqual(['APP_TABS']);
});

// The setting is named after pickups but also holds steps for deliveries. A step without a service
// type must not appear on a delivery.
test.each([
  { serviceType: 'DELIVERY', isShown: true },
  { serviceType: undefined, isShown: false },
])('the details of a delivery show the steps for $serviceType: $isShown', async ({ serviceType, isShown }) => {
  const app = await openOrders([{ orderStatus: 'PREPARING_FOOD', fulfillment: { fulfillmentType: 'Delivery' } }], {
    brand: 'Nobix',
    before: ({ appVersion }) =>
      appVersion.setConfig({ pickUpInstructions: [{ instruction: 'Keep your phone nearby.', serviceType }] }),
  });
  await app.open('ORDER_DETAILS', { orderId });
  expect(!!screen.queryByText('Keep your phone nearby.')).toBe(isShown);
});

// The status says ready for pickup although the order is a delivery, and the customer's address is
// missing. The card must then show the message about a hidden address and not fall back to the
// restaurant's, while the information sheet and the call button must use the restaurant's data.
test('a delivery is never called ready to pick up, and the addresses of customer and restaurant are not mixed up', async () => {
  const order = { orderStatus: 'READY_FOR_PICKUP', fulfillment: DELIVERY, instructions: ['Ring twice'] };
  const multiplePayments = [{ paymentType: 'GIFT_CARD' }, { paymentType: 'CARD', maskedCardNumber: '1111' }];
  const { open, press } = await openOrders([{ ...order, multiplePayments, deliveryAddress: undefined }], {
    brand: 'ZAQ',
  });
  // Checked on the list, before the details are opened: the order's card must say when it was
  // placed instead of calling it ready.
  expect(screen.getByText(/^Placed/)).toBeOnTheScreen();
  await open('ORDER_DETAILS', { orderId });

  expect(screen.getByTestId('DELIVERY - titleLine1')).toHaveTextContent(/delivery time/i);
  expect(screen.getByTestId('pickupLocationAddress')).toHaveTextContent(/hidden for security/);
  expect(screen.getByText('Ring twice')).toBeOnTheScreen();
  // Two payments share one row, separated by a line break, and the card number appears with its
  // last digits only.
  expect(shownTotals()).toMatchObject({ Payment: 'Gift Card\nCredit Card ****1111' });

  await press('Have a question?');
  expect(screen.getByTestId('StoreInfo - ZAQ The Loop')).toBeOnTheScreen();
  expect(screen.getByTestId('StoreInfo - store address')).toHaveTextContent('124 West Madison Street, IL 60602');
  await press('callButton');
  expect(phone.openedUrls).toEqual([expect.stringContaining('3125550101')]);

  await open('ORDER_DETAILS', { orderId });
  await press('selectedLocation-text');
  expect(screen.getByTestId('storeHoursTitle')).toBeOnTheScreen();
  expect(screen.getAllByText('Doubleheader Tuesday')).not.toEqual([]);
  expect(screen.queryByText(/(view|see the) menu/i)).toBeNull();
});

// The order has no pickup option of its own, while the store holds drive-through for the next
// order. The steps must fall back to the general ones and not borrow that choice.
test('the steps for a pickup without an option ignore the option chosen for the next order', async () => {
  const pickup = { fulfillmentSubType: undefined };
  const app = await openOrders([{ orderStatus: 'PREPARING_FOOD', fulfillment: pickup, instructions: undefined }]);
  app.dispatch(app.slices.checkout.actions.setOptionForPickUp(app.core.EPickUpOptions.DRIVE_THROUGH));
  await app.open('ORDER_DETAILS', { orderId });

  expect(screen.getByText('Give your name at the counter.')).toBeOnTheScreen();
});

test('a customer who waits in the car sees when check-in becomes possible, and the right steps after the red button', async () => {
  phone.permissions.location = 'granted';
  phone.position = undefined;
  // Holds back the interval of 50 seconds so that the test decides when it fires. This must happen
  // before the screen is opened, because the interval starts there.
  const lookAgain = holdTimers('Interval', 50_000);
  const app = await openOrders([{ instructions: ['Check in here with its number.'] }, {}], {
    brand: 'Nobix',
    before: ({ orders }) => orders.acceptAfter(2),
  });
  await app.open('ORDER_DETAILS', { orderId });
  expect(screen.queryByTestId('Check In Order')).toBeNull();

  app.sandbox.orders.acceptAfter(0);
  await act(() => lookAgain());
  await app.idle();
  const loads = () => app.sandbox.requests('GET /orderinfo').length;
  const loadsBefore = loads();
  await act(() => lookAgain());
  await app.idle();
  // Once check-in is possible, another tick must cause no further request, so the count has to be
  // the same before and after it.
  expect(loads()).toBe(loadsBefore);

  await app.press('Check In');
  await app.press('Use the Red Button');
  await app.press('Got It');
  // The order's own instruction asks for check-in by number. After the customer chooses the red
  // button, that text must give way to the steps for the button.
  expect(screen.queryByText(/^Check in here/)).toBeNull();
  expect(screen.getByText(/^Locate the red button/)).toBeOnTheScreen();
  jest.restoreAllMocks();
});

// The status changes only in the backend, after the list has loaded. "Add to Bag" belongs to a
// fulfilled order, so finding it shows that the details fetched the order again.
test('an order that has been fulfilled since the list was loaded can be reordered from its details', async () => {
  const app = await openOrders([{ orderStatus: 'PAID' }]);
  app.sandbox.orders.setStatus(orderId, app.core.EOrderStatuses.FULFILLED);
  await app.press('View All Details');
  await app.press('Add to Bag');

  expect(app.currentRoute()?.name).toBe('BAG_SCREEN');
  expect(app.lines()).toEqual(['101: 1 hearth-classic-meal-medium', '201: 1 apple-hand-pie']);
});

test.each([
  ['ORDER_DETAILS', 'GET /orderinfo'],
  ['ORDERS_SUMMARY', 'GET /order/history'],
])(
  '%s shows the current status when the customer returns, even while an older request is still in flight',
  async (name, route) => {
    const app = await openOrders([{ orderStatus: 'PREPARING_FOOD' }]);
    await app.press('menu tab');
    app.sandbox.faults.add(route, { isHeld: true });
    await app.navigate('ORDERS_STACK', { screen: name, params: { orderId } });
    // Waits until the request is really being held. If the status changed earlier, the held
    // request could already carry the new one and the test would miss the race.
    await app.until(() => app.sandbox.faults.heldCount());

    await app.user.press(screen.getByTestId('menu tab'));
    app.sandbox.orders.setStatus(orderId, app.core.EOrderStatuses.READY_FOR_PICKUP);
    // The order of steps matters: leave, change the status, return, and only then release the old
    // request. The screen must end up with the new status, although a request from before the
    // change was still pending on return.
    await app.user.press(screen.getByTestId('orders tab'));
    app.sandbox.faults.release();
    await app.idle();
    expect(screen.getByText(/^ready$|order is ready/i)).toBeOnTheScreen();
  },
);

test('a cancelled pickup shows its pickup time, its receipt can be shared, and a failure to share shows an error', async () => {
  const { open, press } = await openOrders([{ orderStatus: 'CANCELLED_BY_SYSTEM' }], { brand: 'Nobix' });
  await open('ORDER_DETAILS', { orderId });
  expect(screen.getByTestId('PickupType - Delivery')).toHaveTextContent(/Pick Up Time: 12:05 PM/);

  await press('Download Receipt');
  expect(phone.sharedFiles).toEqual([expect.stringContaining('file:///cache/shared-pictures/reciept')]);

  // Sharing has just worked with the same button, so the toast comes from the phone refusing to
  // share and not from the receipt itself.
  phone.canShare = false;
  await open('COMPLETED_ORDER_DETAILS', { orderId });
  await press('Download Receipt');
  expect(lastToast()).toMatch(/technical difficulties/);
});

test.each([
  ['Mervos', 'Reach out to us anytime for help with your order.'],
  ['ZAQ', 'Reach out to the location for help with your order.'],
  ['Nobix', 'Reach out to the location for help with your order.'],
] as const)(
  '%s says above the total how to get help if the restaurant has cancelled the order',
  async (brand, help) => {
    const app = await openOrders([{ orderStatus: 'PREPARING_FOOD', fulfillment: DELIVERY }], { brand });
    // Matches come back in the order in which they are rendered, so the expected list `[help,
    // 'Total']` also checks that the help text stands above the total.
    const shown = () => screen.queryAllByText(/help with your order|^Total$/).map(textOf);
    await app.open('ORDER_DETAILS', { orderId });
    expect(shown()).toEqual(['Total']);

    app.sandbox.orders.setStatus(orderId, app.core.EOrderStatuses.CANCELLED);
    // Leaving the tab and returning makes the screen load the order again, since the status was
    // changed only in the backend.
    await app.press('menu tab');
    await app.press('orders tab');
    expect(screen.getByRole('heading', { name: 'Canceled Order' })).toBeOnTheScreen();
    expect(shown()).toEqual([help, 'Total']);
    await app.open('COMPLETED_ORDER_DETAILS', { orderId });
    expect(shown()).toEqual([help, 'Total']);
  },
);

describe('a guest who has just placed an order', () => {
  const order = { orderId, confirmationNumber: orderId, idempotentId: 'guest-order', subTotal: 23.45, items: [] };

  // Puts the order in the store without a request, by dispatching the action that RTK Query would
  // dispatch after a successful mutation. Its `endpointName` ties the payload to `getOrders`, so
  // reducers that listen for that endpoint react as they would to a real answer.
  function holdOrder({ dispatch, endpoints }: App) {
    const meta = { arg: { endpointName: endpoints.getOrders.name }, requestId: 'stored', requestStatus: 'fulfilled' };
    dispatch({ type: 'api/executeMutation/fulfilled', meta, payload: { orders: [order], page: 0, totalPages: 1 } });
  }

  test('is invited to join at Mervos, unless the order was opened from a list', async () => {
    // The array is evaluated from left to right, so the restaurant has been picked before the
    // order is stored.
    const arrange = async (app: App) => [await app.pickRestaurant(), holdOrder(app)];
    const { open, press } = await openScreen('ORDER_DETAILS', { orderId, isOrderHistory: true }, { arrange });
    expect(screen.queryByTestId('Explore More Card')).toBeNull();

    await open('ORDER_DETAILS', { orderId });
    phone.signInForm = undefined;
    await press('signUpBanner-joinnow-button');
    // The array has to match in length too, so one press must log exactly one event.
    expect(eventsNamed('Account')).toMatchObject([{ account_creation_step: 'Begin Creation - Checkout' }]);
  });

  test('is told at ZAQ how many points the order would have earned', async () => {
    // The points are worked out from the subtotal of 23.45, for which the text must promise 200.
    await openScreen('ORDER_DETAILS', { orderId }, { brand: 'ZAQ', arrange: holdOrder });
    expect(screen.getByText(/earned at least 200 points/)).toBeOnTheScreen();
  });
});
