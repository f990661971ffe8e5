import {
  addGiftCardPrepaid,
  EPaymentType,
  EPickUpOptions,
  fieldAt,
  initiatePostOrderRequest,
  initiatePostOrderWithReloadGiftCard,
  orderParseError,
} from '@corvane/core';
import { callsTo } from '@corvane/platform/testing';
import {
  applyPromoCode,
  BURGER,
  confirmAddress,
  eventsNamed,
  ORDER_SUBMIT_ROUTE,
  orderOutcome,
  pay,
  placeOrder,
  pressPayByCard,
  pressPayInStore,
  priceBag,
  typeGuestDetails,
} from '../../../../testing/checkout';
import { type App, startApp } from '../../../../testing/startApp';

async function withBurger(visit: Parameters<typeof startApp>[0] = {}) {
  const app = await startApp({ signedIn: true, restaurant: true, ...visit });
  app.add(BURGER[app.brand]);
  return app;
}

async function payInPerson(app: App, option?: EPickUpOptions) {
  typeGuestDetails(app);
  await priceBag(app);
  app.dispatch(app.slices.checkout.actions.setOptionForPickUp(option));
  pressPayInStore(app);
  const { data, error } = await orderOutcome(app);
  expect(error).toBeUndefined();
  return data;
}

const sentOrders = ({ sandbox }: App) => sandbox.requests(ORDER_SUBMIT_ROUTE).map(({ body }) => body);
const crashLog = () => callsTo('crashReports', 'log').flat().join('\n');
const tickSignUp = ({ dispatch, slices }: App) =>
  dispatch(slices.bag.actions.checkoutInputChange({ name: 'signup', value: true }));

describe('the order request', () => {
  it.each([
    { brand: 'Mervos', id: 'MERVOS', profile: 'shows the wish', wishes: [false, true, false, false] },
    { brand: 'Mervos', id: 'MERVOS', profile: 'cannot be read', wishes: [false, true, true, false] },
    { brand: 'ZAQ', id: 'ZAQ', profile: 'shows the wish', wishes: [false, false, false, false] },
  ] as const)(
    'of $brand subscribes the customer to e-mails: $wishes (before, with and after the ticked checkbox, and after unsubscribing), if the profile $profile',
    async ({ brand, id, profile, wishes }) => {
      const unsubscribed = { preferences: { marketing: [] } };
      const before = ({ profiles }: App['sandbox']) => profiles.change(id, 'alex@example.com', unsubscribed);
      const app = await startApp({ brand, signedIn: true, restaurant: true, before });
      async function order() {
        app.add(BURGER[brand]);
        await placeOrder(app);
      }

      await order();
      tickSignUp(app);
      if (profile === 'cannot be read') app.sandbox.faults.add('GET /retrieveCustomerinfo', { status: 404 });
      await order();
      await order();
      // The customer unsubscribes from the e-mails, for example through the link in one.
      before(app.sandbox);
      await order();

      expect(sentOrders(app)).toMatchObject(wishes.map((marketingSignup) => ({ orderData: { marketingSignup } })));
    },
  );

  it('of a Nobix customer contains the pickup option and the phone’s IP address', async () => {
    const app = await withBurger({ brand: 'Nobix' });
    await payInPerson(app, EPickUpOptions.STALL);
    expect(sentOrders(app)).toMatchObject([{ ipAddress: '192.0.2.7', orderData: { fulfillmentSubType: 'STALL' } }]);
  });

  it.each(['Mervos', 'Nobix'] as const)('of %s contains no pickup option for a delivery', async (brand) => {
    const app = await withBurger({ brand });
    app.dispatch(app.slices.checkout.actions.setOptionForPickUp(EPickUpOptions.PICKUP));
    await confirmAddress(app);
    await placeOrder(app);
    expect(sentOrders(app)).toMatchObject([{ orderData: { fulfillmentType: 'DELIVERY' } }]);
    expect(sentOrders(app)[0]).not.toHaveProperty('orderData.fulfillmentSubType');
  });

  it('of a Nobix guest contains no pickup option', async () => {
    const app = await withBurger({ brand: 'Nobix', signedIn: false });
    await payInPerson(app, EPickUpOptions.STALL);
    expect(sentOrders(app)[0]).not.toHaveProperty('orderData.fulfillmentSubType');
  });

  it('of ZAQ contains no pickup option, because checkout shows none', async () => {
    const app = await withBurger({
      brand: 'ZAQ',
      before({ catalog }) {
        const { features, services = [] } = catalog.storeOf('ZAQ', '2001');
        const carryOut = { ...services[0], serviceType: EPickUpOptions.CARRY_OUT };
        catalog.changeStore('2001', {
          features: { ...features, hasCarryout: true },
          services: [...services, carryOut],
        });
      },
    });
    await placeOrder(app);
    expect(sentOrders(app)[0]).not.toHaveProperty('orderData.fulfillmentSubType');
  });

  it("of another brand's guest contains the pickup option, but not the phone's IP address", async () => {
    const app = await withBurger({
      signedIn: false,
      before: ({ catalog }) => catalog.changeStore('1001', { payInStore: true }),
    });
    await payInPerson(app, EPickUpOptions.PICKUP);
    expect(sentOrders(app)).toMatchObject([{ orderData: { fulfillmentSubType: 'PICKUP' } }]);
    expect(sentOrders(app)[0]).not.toHaveProperty('ipAddress');
  });

  it('of ZAQ uses the next available time if the earliest one has filled up since the price request', async () => {
    const app = await withBurger({ brand: 'ZAQ' });
    await priceBag(app);
    const [earliest = '', next = ''] = app.read(app.select.checkout.times);
    expect(app.read(app.select.checkout.fulfillmentTime)).toBe(earliest);
    app.sandbox.timeSlots.fill(earliest);

    pressPayByCard(app);
    await orderOutcome(app);

    expect(app.sandbox.orders.placed()).toMatchObject([{ pickupTime: next }]);
  });
});

it('sends no order without a prepared payment', async () => {
  const app = await withBurger();
  await priceBag(app);
  pay(app, () => app.dispatch(initiatePostOrderRequest({ timestamp: 1 })));
  expect((await orderOutcome(app)).error).toBeDefined();
  expect(sentOrders(app)).toEqual([]);
  expect(app.read(app.select.order.isBeingPaid)).toBe(false);
});

it.each([
  ['the reloaded card has grown', { first: 1, second: 30 }, 1],
  ['only another card is larger', { first: 30, second: 2 }, 0],
])('after a gift card was topped up, when %s', async (_, balances, orders) => {
  const app = await withBurger({ brand: 'Nobix' });
  await priceBag(app);
  for (const [maskedCardNumber, balanceValue] of Object.entries(balances)) {
    app.dispatch(addGiftCardPrepaid({ data: { maskedCardNumber, balanceValue } }));
  }
  const giftCardToReload = { cardNumber: 'second', cardBalance: 2 };
  const reload = { timestamp: 1, giftCardToReload, reloadPaymentMethod: EPaymentType.CREDIT_CARD };
  pay(app, () => app.dispatch(initiatePostOrderWithReloadGiftCard(reload)));
  await app.settled();

  expect(sentOrders(app)).toHaveLength(orders);
  expect(eventsNamed('wallet')).toHaveLength(orders);
  expect(app.read(app.select.order.isBeingPaid)).toBe(false);
});

describe('a failure', () => {
  it.each([
    ['a refusal', { code: 'PAYMENT_FAILED', type: 'CREDIT_CARD_DECLINED', message: 'Not today' }, false],
    ['a vague error', { message: 'Not today' }, true],
  ])('that is %s is reported without card data', async (_, body, isChecked) => {
    const app = await withBurger();
    const { data: tally } = await priceBag(app);
    app.sandbox.faults.add(ORDER_SUBMIT_ROUTE, { status: 500, body });
    app.sandbox.faults.add('POST /order/status', {
      status: 200,
      body: { isOrderExists: false, orderStatus: 'CANCELLED' },
    });
    pressPayByCard(app);
    await orderOutcome(app);

    expect(crashLog()).toContain(`idempotentId: ${tally?.idempotentId} caughtError: CLIENT_ERROR`);
    expect(crashLog().includes('retryStatusCheck')).toBe(isChecked);
    expect(crashLog()).toContain('no order id');
    expect(crashLog()).not.toContain('silent_checkout_failure');
    expect(eventsNamed('errors')).toMatchObject([{ error_description: 'Not today' }]);
    expect(callsTo('monitoring').at(-1)?.[1]).toMatchObject({
      'payload.status': 500,
      'payload.code': fieldAt(body, 'code') ?? 'undefined',
      'payload.locationId': '1001',
    });
    expect(JSON.stringify([callsTo('crashReports'), callsTo('monitoring')])).not.toContain('card-everyday');
  });

  it("after the order was placed contains the order's id", async () => {
    const app = await startApp();
    const submission = {
      correlationId: 'priced-1',
      tallyOriginal: {},
      order: { orderId: '77' },
      err: new Error('Oops'),
    };
    app.dispatch(orderParseError(submission));
    app.dispatch({
      type: 'api/executeMutation/rejected',
      payload: { status: 'FETCH_ERROR' },
      error: {},
      meta: {
        arg: { endpointName: 'postOrder' },
        requestId: '1',
        requestStatus: 'rejected',
        baseQueryMeta: submission,
      },
    });

    expect(crashLog()).toContain('progressblock - orderId: 77 correlationId: priced-1 caughtError: Oops');
    expect(crashLog()).toContain('orderId: 77\nsilent_checkout_failure');
  });
});

describe('a placed order', () => {
  it('of Mervos is reported with its deal and attributed to the link, and the order history is reloaded', async () => {
    const app = await withBurger({ keys: { PLATFORM_OS: 'ios' } });
    app.add('corkscrew-fries-medium');
    app.redeem('set-price');
    const params = { '+clicked_branch_link': true, '~referring_link': 'https://links.example/summer' };
    app.dispatch(app.slices.deeplink.actions.setDeeplinkData({ params }));
    const { orderId, total = 0, tax = 0 } = await placeOrder(app);

    const [purchase] = eventsNamed('purchase');
    expect(purchase).toMatchObject({
      transaction_id: orderId,
      value: total,
      items: [
        { item_id: 'hearth-classic', promotion_id: 'mervos-alex-set-price' },
        { item_id: 'corkscrew-fries-medium' },
      ],
    });
    expect(purchase).not.toHaveProperty('items.1.promotion_id');
    expect(callsTo('geofencing', 'logConversion')).toMatchObject([
      [{ revenue: expect.closeTo(total - tax), metadata: { discountApplied: true } }],
    ]);
    expect(callsTo('attribution', 'logEvent').at(-1)?.at(-1)).toMatchObject({
      transactionID: orderId,
      customData: { http_referrer: 'https://links.example/summer' },
    });
    expect(app.sandbox.requests('GET /order/history')).toHaveLength(1);
  });

  it('of Nobix is reported with its discounted price and the tip', async () => {
    const app = await withBurger({ brand: 'Nobix' });
    app.redeem('set-price');
    await priceBag(app);
    app.dispatch(app.slices.checkout.actions.setSelectedTip({ id: 'own', amount: 2, type: app.core.ETipType.fixed }));
    pressPayByCard(app);
    await orderOutcome(app);

    expect(eventsNamed('purchase')).toMatchObject([
      { value: 3, tip: 2, location_id: '3001', items: [{ item_id: 'cruiser-burger' }] },
    ]);
    expect(eventsNamed('tip_selection')).toMatchObject([{ label: 2 }]);
  });

  it('of ZAQ removes the promo code', async () => {
    const app = await withBurger({ brand: 'ZAQ' });
    // Remove the customer's offers, because one that saves more would replace the promo code.
    app.sandbox.offers.set('ZAQ', 'alex@example.com', []);
    await applyPromoCode(app, 'SAVE10');
    expect(app.read(app.select.bag.appliedPromoCode)).toMatchObject({ userOfferId: expect.any(String) });

    expect(await placeOrder(app)).toMatchObject({ discounts: [{ amount: 1.1 }] });
    expect(app.read(app.select.bag.appliedPromoCode)).toBeFalsy();
  });

  it('of a guest stays on the phone, because the order history isn’t loaded', async () => {
    const app = await withBurger({ signedIn: false });
    app.sandbox.catalog.changeStore('1001', { payInStore: true });
    const order = await payInPerson(app);
    expect(app.read(app.select.order.list)).toMatchObject([{ orderId: order?.orderId }]);
    expect(app.sandbox.requests('GET /order/history')).toEqual([]);
  });
});
