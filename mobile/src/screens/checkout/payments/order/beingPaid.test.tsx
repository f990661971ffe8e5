/*
 * Checks what may and may not change between the press on a payment button and the end of that
 * payment. The tests usually open the wallet or card form, change something underneath it, such as
 * the clock, bag, restaurant or session, and only then approve. The request that was sent, the
 * placed orders and the page shown afterwards tell whether the payment kept to what the customer
 * had agreed to.
 */
import { fieldAt } from '@corvane/core';
import { callsTo, phone } from '@corvane/platform/testing';
import { act, screen } from '@testing-library/react-native';
import { confirmAddress, ORDER_SUBMIT_ROUTE, SIDE } from '../../../../../testing/checkout';
import { FIRST_ORDER_ID } from '../../../../../testing/orders';
import { agreeToWalletSheet, hostedForm, openCheckoutToPay, submittedPayments } from '../../../../../testing/payments';
import { eventually } from '../../../../../testing/showApp';
import type { App } from '../../../../../testing/startApp';

const GATEWAY = 'POST /payment/apple-google-pay/init';

// Each row ends the payment at a later step: in the wallet, at the gateway, at the order request,
// or with success. All of them must release the payment, but only the last places an order.
test.each([
  { ending: 'the customer closes the wallet', answer: 'Cancel', orders: 0 },
  { ending: 'the gateway fails', answer: 'Pay', fault: GATEWAY, orders: 0 },
  { ending: 'the order is refused', answer: 'Pay', fault: ORDER_SUBMIT_ROUTE, orders: 0 },
  { ending: 'the order is placed', answer: 'Pay', orders: 1 },
])('an order is being paid from the press on Google Pay until $ending', async ({ answer, fault, orders }) => {
  const { core, sandbox, press, idle, read, select, dispatch } = await openCheckoutToPay({});
  if (fault) sandbox.faults.add(fault, { status: 400, body: { code: 'NO', type: 'VALIDATION', message: 'No' } });
  const followed = jest.fn();

  await press('Pay with Google Pay');
  // The sign-out resets the payment slice, but must not end the payment.
  await act(async () => dispatch(core.logoutSuccess()));
  // Started without awaiting, because it must stay pending while the wallet is open. `followed`
  // shows when it resolves.
  void dispatch(core.waitForPaymentToEnd()).then(followed);
  // Letting everything else finish first proves that only the unanswered wallet keeps the payment
  // going.
  await idle();
  expect(read(select.order.isBeingPaid)).toBe(true);
  expect(followed).not.toHaveBeenCalled();

  const sheet = phone.alerts.pop();
  await act(async () => sheet?.buttons.find(({ text }) => text === answer)?.onPress?.());
  await eventually(() => expect(followed).toHaveBeenCalled());
  expect(read(select.order.isBeingPaid)).toBe(false);
  expect(sandbox.orders.placed()).toHaveLength(orders);
});

// The wallet reports on the money and not on the order. A refused order alone is a failure, but
// once the reload has been charged the wallet must say success, even if no order follows.
test.each([
  { name: 'the order is placed', status: 'success' },
  { name: 'the card is declined', isRefused: true, status: 'failure' },
  { name: 'only the reload is paid', isRefused: true, isReload: true, status: 'success' },
  {
    name: 'the reload is paid, but somebody else has spent the balance',
    isReload: true,
    isSpent: true,
    status: 'success',
  },
])('Apple Pay says "$status" when $name', async ({ isRefused, isReload, isSpent, status }) => {
  const app = await openCheckoutToPay({
    brand: 'Nobix',
    burgers: 6,
    keys: { PLATFORM_OS: 'ios' },
    before({ faults, giftCards }) {
      if (isRefused)
        faults.add(ORDER_SUBMIT_ROUTE, { status: 400, body: { code: 'NO', type: 'VALIDATION', message: 'No' } });
      if (isReload) giftCards.change('NOBIX', '6006490000000005', { owner: 'alex@example.com', dollars: 20 });
    },
  });
  if (isReload) for (const control of ['payWithGiftCard', 'giftCard - 0', 'Reload Gift Card']) await app.press(control);
  await app.press(/Apple Pay/);
  // The balance is emptied only after the wallet has opened, so the app has already counted on it
  // when the reload is paid.
  if (isSpent) app.sandbox.giftCards.change('NOBIX', '6006490000000005', { dollars: 0 });
  await agreeToWalletSheet(app);
  // The nested list also proves that the wallet is told its result exactly once.
  await eventually(() => expect(callsTo('applePay', 'complete')).toEqual([[status]]));
});

test.each([
  ['Mervos', '1001', '1017'],
  ['ZAQ', '2001', '2017'],
  ['Nobix', '3001', '3017'],
] as const)('%s gets the order as it was when the wallet opened', async (brand, locationId, otherId) => {
  const app = await openCheckoutToPay({
    brand,
    before: ({ flags }) => flags.setRemoteConfig({ showVisaAnimation: false }),
  });
  await app.press('Pay with Google Pay');

  // Both changes happen under the open wallet, so a request built from the current state would
  // carry the other restaurant and two dishes.
  await act(async () => {
    await app.pickRestaurant(otherId);
    app.add(SIDE[brand]);
  });
  const asked = await agreeToWalletSheet(app);

  const [{ body } = { body: undefined }] = app.sandbox.requests(ORDER_SUBMIT_ROUTE);
  // An array must match in length here, so `[{}]` stands for exactly one product, whatever its
  // fields.
  expect(body).toMatchObject({ orderData: { locationId, products: [{}] } });
  const [[payment] = []] = submittedPayments(app);
  // The amount charged has to be the one the customer saw on the sheet, not one recalculated after
  // the side was added.
  expect(asked).toContain(`$${fieldAt(payment, 'amount')}`);
  expect(app.sandbox.orders.placed()).toHaveLength(1);
  // The dish that was added during the payment was not ordered, so it is still in the bag.
  expect(app.lines()).toEqual([`201: 1 ${SIDE[brand]}`]);
});

test.each([
  { path: 'menu', order: 'the placed order' },
  { path: '?$locationId=1002', order: 'the placed order' },
  { path: 'menu', order: 'an earlier order that is found instead', earlierOrderId: FIRST_ORDER_ID },
])('a link to "$path" during the payment does not cover $order', async ({ path, earlierOrderId }) => {
  const app = await openCheckoutToPay({
    before({ flags, orders }) {
      flags.setRemoteConfig({ showVisaAnimation: false });
      if (earlierOrderId) orders.give('MERVOS', 'alex@example.com', {});
    },
    arrange: ({ dispatch, endpoints }) => dispatch(endpoints.getOrders.initiate()),
  });
  if (earlierOrderId) {
    // The order is refused, but the answer names an earlier order, and the app is expected to open
    // that one's details instead of an error.
    app.sandbox.faults.add(ORDER_SUBMIT_ROUTE, {
      status: 400,
      body: { code: 'NO', type: 'VALIDATION', earlierOrderId },
    });
  }
  await app.press('Pay with Google Pay');
  // The link arrives while the wallet is still open, so its page could end up on top of the order
  // details if it were opened late.
  await act(async () => phone.openLink(`app://open/${path}`));
  await agreeToWalletSheet(app);
  expect(app.currentRoute()?.name).toBe('ORDER_DETAILS');
});

test("if a dish's hours end during its payment, the bag can't be changed before the response", async () => {
  const dayOfTheWeek = ['WEDNESDAY'];
  // June 10, 2026, the day used below, is a Wednesday, so these hours apply to it and end at
  // 12:30.
  const lunch = {
    Date: [{ dayOfTheWeek, value: '2000-01-01/2100-01-01' }],
    Time: [{ dayOfTheWeek, value: '11:00/12:30' }],
  };
  const app = await openCheckoutToPay({
    brand: 'ZAQ',
    // One of the combo's menu categories is served all day, so the combo would stay available after `lunch`.
    before: ({ catalog }) => catalog.changeProduct('kickoff-bundle', { categoryIds: [] }),
    arrange: ({ add }) => add('kickoff-bundle', { categoryValidity: [lunch] }),
  });
  // Held and failing at once: the hold leaves time to look at the page before the response, and
  // the failure then leaves the dish in the bag, where its ended hours matter.
  app.sandbox.faults.add(ORDER_SUBMIT_ROUTE, { isHeld: true, status: 400, body: { code: 'POS_FAILED' } });
  await app.press('Pay with Google Pay');
  app.setNow('2026-06-10T12:25:00-05:00');
  await act(async () => phone.alerts.pop()?.buttons.at(-1)?.onPress?.());
  await eventually(() => expect(app.sandbox.faults.heldCount()).toBe(1));
  // The dish may no longer be available, but taking the customer to the bag changes now would
  // alter an order that is already on its way.
  expect(app.currentRoute()?.name).toBe('CHECKOUT');

  app.sandbox.faults.release();
  await eventually(() => expect(app.currentRoute()?.name).toBe('CHECKOUT_ERROR_MODAL'));
  await app.goBack();
  // The postponed bag changes come up only after the customer has left the error.
  expect(app.currentRoute()?.name).toBe('BAG_CHANGES');
});

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  '%s: a promo code that a link brings during the payment waits in the bag for the next order',
  async (brand) => {
    const app = await openCheckoutToPay({
      brand,
      before: ({ flags }) => flags.setRemoteConfig({ showVisaAnimation: false }),
    });
    await app.press('Pay with Google Pay');
    await act(async () => phone.openLink('app://open/promo-code?code=SAVE10'));
    await agreeToWalletSheet(app);

    // The order went out without the code, so the discount is neither given twice nor lost: it
    // stays applied to the bag.
    expect(app.sandbox.orders.placed()).toMatchObject([{ discounts: [] }]);
    expect(app.read(app.select.bag.appliedPromoCode)).toMatchObject({ code: 'SAVE10' });
    expect(app.currentRoute()?.name).toBe('ORDER_DETAILS');
  },
);

test("a card that was submitted just after the total had risen isn't charged, and the customer is told why", async () => {
  const app = await openCheckoutToPay({ now: '2026-06-10T16:40:00-05:00', arrange: ({ add }) => add('mini-pork') });
  await app.press(/^Pay with Everyday/);
  const form = hostedForm(app);
  // The form was opened at the price of 16:40, and by 17:01 the total is higher. The submit has to
  // notice this by itself, because nothing else happens in between.
  app.setNow('2026-06-10T17:01:00-05:00');
  await form.submit();
  // The new total must stop the payment before any order request, and the payment must also be
  // released so that the customer can try again.
  expect(app.sandbox.requests(ORDER_SUBMIT_ROUTE)).toEqual([]);
  expect(screen.getByText(/It now comes to/)).toBeOnTheScreen();
  expect(app.read(app.select.order.isBeingPaid)).toBe(false);
});

test.each<[string, (app: Awaited<ReturnType<typeof openCheckoutToPay>>) => unknown]>([
  ['another restaurant is picked', ({ pickRestaurant }) => pickRestaurant('1017')],
  ['the customer is signed out', ({ dispatch, core }) => dispatch(core.logoutSuccess())],
])('the card form closes when %s', async (_, change) => {
  const app = await openCheckoutToPay({});
  await app.press('Pay with new card');
  expect(app.currentRoute()?.name).toBe('PAYMENT_MODAL');

  // `void` drops whatever the change returns, so the callback of `act` resolves with nothing for
  // both rows.
  await act(async () => void (await change(app)));
  await app.idle();

  expect(app.currentRoute()?.name).toBe('CHECKOUT');
  expect(screen.queryByTestId('hostedForm')).toBeNull();
});

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  '%s gets no order for another time when the chosen one passes under the open wallet',
  async (brand) => {
    const app = await openCheckoutToPay({ brand });
    // Skips the first two times on offer and takes the third, which is then set explicitly as the
    // customer's choice.
    const [, , chosen = ''] = app.read(app.select.checkout.times);
    await act(async () => void app.dispatch(app.core.setFulfillmentTimeAction(chosen)));
    await app.idle();

    await app.press('Pay with Google Pay');
    // One minute past the chosen time, while the wallet is still waiting for approval.
    app.setNow(Date.parse(chosen) + 60_000);
    await agreeToWalletSheet(app);

    const sent = app.sandbox
      .requests(ORDER_SUBMIT_ROUTE)
      .map(({ body }) => fieldAt(body, 'orderData', 'requestedDateTime'));
    // Exactly one request goes out, still with the chosen time. The app must not swap in a later
    // one that the customer never agreed to, even though this means that no order is placed.
    expect(sent.map((time) => Date.parse(String(time)))).toEqual([Date.parse(chosen)]);
    expect(app.sandbox.orders.placed()).toEqual([]);
    expect(app.currentRoute()?.name).toBe('CHECKOUT');
  },
);

test.each([
  ['a pickup', {}],
  ['a delivery', { arrange: (app: App) => confirmAddress(app) }],
])('a gift card still pays its part of %s when the session ends under the open wallet', async (_, visit) => {
  const app = await openCheckoutToPay({ brand: 'ZAQ', ...visit });
  await app.open('ADD_GIFT_CARD_PAYMENT_SCREEN', undefined);
  await hostedForm(app).submit('6006490000000005', { pin: '12341234' });
  await app.press('Add another payment method');
  await app.press('Pay with Google Pay');
  // The sign-out comes after the wallet has opened with the reduced amount. If the gift card were
  // dropped now, its 5 dollars would be missing from the payment.
  await act(async () => app.dispatch(app.core.logoutSuccess()));
  const asked = await agreeToWalletSheet(app);

  // The gift card comes first and the wallet second. The wallet's part must equal the amount on
  // the sheet, so the two still add up as they did when it opened.
  const [[giftCard, wallet] = []] = submittedPayments(app);
  expect(giftCard).toMatchObject({ type: 'GIFT_CARD', amount: 5 });
  expect(asked).toContain(`$${fieldAt(wallet, 'amount')}`);
});
