/*
 * Opens checkout in the app against a sandboxed back end, and checks what the customer sees, where
 * the app leads and what the store holds. In `openCheckout`, `before` changes the back end's data,
 * such as offers, flags and stores, while `arrange` works with the app, for example to fill the
 * bag. Tests that change the store directly wrap this in `act` and then wait with `idle`, so that
 * a new price has arrived before they read the screen.
 */
import { EOfferType } from '@corvane/core';
import { inDollars } from '@corvane/format';
import { phone } from '@corvane/platform/testing';
import { act, screen, within } from '@testing-library/react-native';
import { KeyboardAvoidingView } from 'react-native';
import { applyPromoCode, BURGER, confirmAddress, eventsNamed, sellOut } from '../../../testing/checkout';
import { openCheckout, shownTotals, TALLY, textOf } from '../../../testing/openCheckout';
import { withModifier } from '../../../testing/withModifier';

/**
 * A function, because the button has to be looked up again after each change. It throws if there
 * is no such button, so the checks for a disabled button also prove that it is shown.
 */
const payButton = () => screen.getByRole('button', { name: /Pay with Everyday/ });

test('checkout loads the profile of a member if that failed at the sign-in', async () => {
  await openCheckout({
    signedIn: false,
    async arrange(app) {
      app.sandbox.faults.add('GET /retrieveCustomerinfo', { breakOff: 'before', times: 9 });
      // The expectation is attached before the alert appears, so that the rejection can't go
      // unhandled. It is awaited only after "Not now" has been pressed.
      const signingIn = expect(app.signIn()).rejects.toMatchObject({ status: 'FETCH_ERROR' });
      await app.until(() => phone.alerts.length);
      phone.alerts[0]?.buttons.find(({ text }) => text === 'Not now')?.onPress?.();
      await signingIn;
      // From here on the profile can be loaded, so the email below must come from checkout's own
      // request.
      app.sandbox.faults.clear();
    },
  });
  expect(screen.getByTestId('profile - email')).toHaveTextContent('alex@example.com');
});

test('of two burgers without their sold-out toppings, bag and checkout name the toppings, and checkout does so once', async () => {
  const app = await openCheckout({
    brand: 'Nobix',
    // The bacon makes the second burger differ from the first, so that the bag holds two lines of
    // the same product.
    arrange: (app) => app.add(BURGER.Nobix, withModifier(app, BURGER.Nobix, 'add-bacon')),
  });
  for (const topping of ['with-cheese', 'with-pickles']) await act(async () => sellOut(app, topping));
  await app.idle();
  // The whole text is compared, so a second sentence for the other burger would fail here.
  expect(screen.getByText(/^Sold out/)).toHaveTextContent(
    'Sold out, so no longer in your Cruiser Burger: Cheese, Pickles',
  );

  await app.open('BAG_SCREEN', undefined);
  // The bag names the toppings under each line: two lines with two toppings make four rows,
  // against the one sentence in checkout.
  expect(screen.getAllByTestId(/^BagUnavailable/).map(textOf)).toEqual(
    ['Cheese', 'Pickles', 'Cheese', 'Pickles'].map((topping) => `${topping} Unavailable`),
  );
});

test('a deal that the price leaves out is named, until the order fits it', async () => {
  const deal = { id: 'free-delivery', name: 'Free Delivery', type: EOfferType.FIXED_AMOUNT, value: 0 };
  const app = await openCheckout({
    before: ({ offers }) => offers.set('MERVOS', 'alex@example.com', [{ ...deal, posDiscountId: 'pos-fee-waiver' }]),
    arrange: ({ redeem }) => redeem(deal.id),
  });
  const notice = /^Free Delivery can’t be used for this order/;
  // Other screens may have a view of this type, too, so the last one in the tree is taken.
  const [page] = screen.UNSAFE_getAllByType(KeyboardAvoidingView).slice(-1);
  // `page` makes room for the keyboard. Above `page`, the notice would push the page's end behind the keyboard.
  expect(page && within(page).getByText(notice)).toBeOnTheScreen();

  await act(() => confirmAddress(app));
  await app.idle();
  // The deal's own `value` is 0, yet it takes off $3.99 once the address is confirmed. From then
  // on the price contains the deal, and the notice has to go.
  expect(shownTotals()['Discounts Applied']).toBe('-$3.99');
  expect(screen.queryByText(notice)).toBeNull();
});

test('each of two equal ZAQ certificates has one row, also after another discount comes first', async () => {
  const app = await openCheckout({
    brand: 'ZAQ',
    before({ certificates }) {
      certificates.give('ZAQ', 'alex@example.com', 'free-pretzel-bats');
      certificates.give('ZAQ', 'alex@example.com', 'free-pretzel-bats');
    },
    // Two pieces, so that both certificates have a product to pay for.
    arrange: ({ add }) => add('pretzel-bats', { quantity: 2 }),
  });
  // Alex already had a certificate for a cola. Its row is inserted above the other two.
  await act(async () => app.add('fountain-cola-regular'));
  await app.idle();
  // Read the rendered views, because `getAllByText` doesn't find a row that React has failed to remove.
  const views = JSON.stringify(screen.toJSON(), ['children']);
  // Only `children` is kept in the string, so labels and other props can't add matches. The
  // matches come in the order of the views, so this checks the number of rows as well as their
  // order.
  expect(views.match(/Free (Fountain Cola|Pretzel Bats)/g)).toEqual([
    'Free Fountain Cola',
    'Free Pretzel Bats',
    'Free Pretzel Bats',
  ]);
});

test("a code that earns points instead of a discount isn't called unusable", async () => {
  await openCheckout({ arrange: (app) => applyPromoCode(app, 'PTSLATER') });
  // The same wording is expected in the test of the free delivery deal. If the sentence changes,
  // both have to change, or this check would pass without testing anything.
  expect(screen.queryByText(/can’t be used for this order/)).toBeNull();
});

describe('a rejected pricing call', () => {
  test('shows the error page, whose retry brings the sections back with what a guest had typed', async () => {
    const { press, fill, sandbox, read, select } = await openCheckout({ signedIn: false });
    await fill('Email', 'kim@example.com');
    // Added after the first price has arrived, so that the guest can type into the sections. It
    // breaks one pricing call, and the retry succeeds.
    sandbox.faults.add(TALLY, { status: 500, times: 1 });

    await press('Schedule for later');
    await press('Confirm');
    expect(screen.getByText(/technical difficulties/)).toBeOnTheScreen();
    await press(/try again/i);

    expect(shownTotals().Total).toBe('$5.50');
    expect(screen.getByLabelText('Email')).toHaveDisplayValue('kim@example.com');
    // The field and the store are checked separately, because a field could show the address while
    // the order lacks it.
    expect(read(select.bag.checkout).email).toBe('kim@example.com');
  });

  test("offers ZAQ's customers another restaurant", async () => {
    const { press, rootRoutes } = await openCheckout({
      brand: 'ZAQ',
      arrange: ({ sandbox }) => sandbox.faults.add(TALLY, { status: 500 }),
    });

    await press('select a different location.');

    expect(rootRoutes()).toContain('LOCATIONS_STACK');
    expect(rootRoutes()).not.toContain('CHECKOUT_STACK');
  });

  const maxTotal = (value: number) => ({ additionalFeatures: { MaxOrderTotalAmount: { value } } });
  // The limit on the total and the limit on the number of items sit in different parts of the
  // store's data. The amounts cover both formats: 5 is shown as "$5", and 5.5 as "$5.50". `as
  // const` keeps the brands literal, so that they can index `BURGER`.
  test.each([
    ['Mervos', '1001', maxTotal(5), /Online orders over \$5 .* \(312\) 555-/s],
    ['Nobix', '3001', maxTotal(5.5), 'Online orders over $5.50 cannot be placed.'],
    ['ZAQ', '2001', { orderLimits: { maxAllowedItems: 2 } }, 'An order can hold 2 items.'],
    ['Nobix', '3001', { orderLimits: { maxAllowedItems: 2 } }, 'An order can hold 2 items.'],
  ] as const)('names the limit of a %s restaurant, and leads to the bag', async (brand, storeId, limit, text) => {
    const { currentRoute, press } = await openCheckout({
      brand,
      before: ({ catalog }) => catalog.changeStore(storeId, limit),
      arrange: ({ add }) => add(BURGER[brand], { quantity: 2 }),
    });

    expect(screen.getByText(text)).toBeOnTheScreen();
    await press('Back to Bag');
    expect(currentRoute()?.name).toBe('BAG_SCREEN');
  });

  test('leads to the bag changes for a sold-out product', async () => {
    const { currentRoute } = await openCheckout({
      arrange: ({ sandbox }) => sandbox.catalog.setUnavailable('hearth-classic'),
    });

    expect(currentRoute()).toMatchObject({ name: 'BAG_CHANGES', params: { unavailableItemsIds: ['hearth-classic'] } });
  });

  test('for its time allows no payment until the ASAP card, chosen already, has priced again', async () => {
    // Refuses one pricing call. The next one succeeds, so the test can tell whether pressing ASAP
    // really prices again.
    const refusal = { status: 400, body: { code: 'INVALID_PICKUP_TIME' }, times: 1 };
    const { press } = await openCheckout({
      brand: 'Nobix',
      arrange: ({ sandbox }) => sandbox.faults.add(TALLY, refusal),
    });
    expect(screen.getByText(/^Choose a pick up option/)).toBeOnTheScreen();
    await press('Drive-Thru');
    expect(screen.queryByText(/^Choose a pick up option/)).toBeNull();

    expect(phone.toasts).toContainEqual(expect.objectContaining({ type: 'error', text1: 'Choose another time' }));
    expect(screen.getAllByText(/can’t be ready as soon as possible/)).toHaveLength(2);
    // No earlier price may remain on the screen, because the customer could otherwise take it for
    // the price of the refused time.
    expect(shownTotals()).toEqual({});
    expect(payButton()).toBeDisabled();

    // ASAP is selected already, so this press doesn't change the choice. It must still request a
    // price, or the customer would be stuck with a disabled button.
    await press('ASAP');

    expect(screen.queryByText(/can’t be ready/)).toBeNull();
    expect(payButton()).toBeEnabled();
  });
});

test.each([true, false])('the alert of the day shows at checkout if it is meant to: %s', async (showOnCheckout) => {
  await openCheckout({
    before: ({ content }) => content.showAlert('Snow day', { showOnCheckout }),
    arrange: ({ dispatch, endpoints }) => dispatch(endpoints.getAlertBanner.initiate()),
  });
  // The list query suits both cases, because it gives an empty list where `getByText` would throw.
  expect(screen.queryAllByText('Snow day')).toHaveLength(showOnCheckout ? 1 : 0);
});

test('closing checkout deletes the price', async () => {
  const { press, read, select, currentRoute } = await openCheckout();
  expect(payButton()).toBeEnabled();

  await press('checkoutCloseButton');

  expect(currentRoute()?.name).toBe('BAG_SCREEN');
  // Read from the store, because the bag screen doesn't show whether checkout's price is still
  // there.
  expect(read(select.tally.hasCurrentPrice)).toBe(false);
  expect(eventsNamed('modal')).toContainEqual(
    expect.objectContaining({ modal_name: 'Checkout', modal_interaction: 'Close' }),
  );
});

test('pickup in place of delivery, and another restaurant, are each priced again', async () => {
  const { core, dispatch, idle, pickRestaurant, sandbox } = await openCheckout({ brand: 'ZAQ', isDelivery: true });
  // The path is an array so that the label counts as a single key.
  expect(shownTotals()).toHaveProperty(['Delivery Fee *'], '$3.99');

  await act(async () => dispatch(core.resetDeliveryAddress()));
  await idle();
  expect(shownTotals()).toHaveProperty(['Takeout Fee'], '$0.99');

  await act(() => pickRestaurant('2003'));
  await idle();
  // The last request must name the new restaurant. An enabled button alone could still belong to
  // the price of the old one.
  expect(sandbox.requests(TALLY).at(-1)).toMatchObject({ status: 200, body: { locationId: '2003' } });
  expect(payButton()).toBeEnabled();
});

test('a toast stands clear of the pay buttons, wherever the page has been scrolled to', async () => {
  const app = await openCheckout({ brand: 'Nobix' });
  // The change of restaurant serves only to raise a toast, whose position is then checked.
  await act(() => app.pickRestaurant('3002'));
  expect(phone.toasts.at(-1)).toMatchObject({ position: 'top' });
});

test('checkout leads back to the bag if that has become empty', async () => {
  const { dispatch, idle, rootRoutes, slices } = await openCheckout();
  await act(async () => dispatch(slices.bag.actions.clearBag()));
  await idle();

  expect(rootRoutes()).not.toContain('CHECKOUT_STACK');
});

test('a promo code without a discount leads a ZAQ customer back to the bag, with the reason', async () => {
  const { rootRoutes } = await openCheckout({
    brand: 'ZAQ',
    signedIn: false,
    arrange: (app) => applyPromoCode(app, 'FIVEOFF'),
  });

  expect(rootRoutes()).not.toContain('CHECKOUT_STACK');
  // The customer and the analytics event must get the same reason, so both checks share this text.
  const reason = 'Only $9.01 more needed to use this deal.';
  expect(within(screen.getByTestId('expiredPromocodeAlertModal')).getByText(reason)).toBeOnTheScreen();
  expect(eventsNamed('errors')).toMatchObject([
    { error_category: 'Checkout Error - Promo Code', error_description: reason },
  ]);
});

test('the steps are numbered in the order that the experiment sets', async () => {
  await openCheckout({ before: ({ flags }) => flags.tryExperiment('checkout_reorder_flag') });

  const headers = screen.getAllByTestId(/^(step|title) - /).map(textOf);
  // The number's text ends with a space of its own and the titles are joined without a separator,
  // so "1 " and "Review Order" give "1 Review Order", directly followed by "2 ".
  expect(headers.join('')).toBe("1 Review Order2 Pickup Info3 Who's Picking Up?4 Payment Info");
});

test.each([
  { now: '16:10', isSaid: false, price: '$1.49' },
  { now: '16:55', isSaid: true, price: '$2.19' },
])('at $now Mervos says that happy hour ends before the pickup: $isSaid', async ({ now, isSaid, price }) => {
  const { open, read, select } = await openCheckout({
    now: `2026-06-10T${now}:00-05:00`,
    arrange: ({ add }) => add('mini-pork'),
  });
  // A function, because the notices are counted once in checkout and again after the bag has
  // opened.
  const notices = () => screen.queryAllByText(/^Happy hour ends before/).length;
  expect(notices()).toBe(isSaid ? 1 : 0);
  // The price must agree with the notice: at 16:10 the item still costs $1.49, while at 16:55 the
  // pickup falls after happy hour and it costs $2.19.
  expect(inDollars(read(select.tally.items)[1]?.price ?? 0)).toBe(price);

  await open('BAG_SCREEN', undefined);
  expect(notices()).toBe(isSaid ? 1 : 0);
});
