import { EPaymentType, ETipType, roundToCents, setFulfillmentTimeAction } from '@corvane/core';
import {
  applyGiftCard,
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
} from '../../../../testing/checkout';
import { holdTimers } from '../../../../testing/clock';
import { aChoice, aSelection } from '../../../../testing/menuBuilders';
import { type App, startApp } from '../../../../testing/startApp';
import { withModifier } from '../../../../testing/withModifier';

// `total` is the price of the food minus the deal, plus 10.25 % tax, and at ZAQ plus the takeout fee.
const MEALS = [
  { brand: 'Mervos', side: 'corkscrew-fries-medium', combo: 'hearth-classic-meal-medium', saving: 1.99, total: 19.46 },
  { brand: 'ZAQ', side: 'pretzel-bats', combo: 'kickoff-bundle', saving: 2.99, total: 45.59 },
  { brand: 'Nobix', side: 'soft-pretzel', combo: 'cruiser-combo-medium', saving: 2.29, total: 18.69 },
] as const;

const FIVE_DOLLAR_CARD = '6006490000000005';
const SUBMIT_PATIENCE_MS = 60_000;
const STATUS = 'POST /order/status';
const TWO_O_CLOCK = '2026-06-10T19:00:00.000Z';

afterEach(() => jest.restoreAllMocks());

describe.each(MEALS)('a customer of $brand', ({ brand, side, combo, saving, total }) => {
  const burger = BURGER[brand];

  /** Starts the app for a signed-in member, and adds a burger with a deal, two sides and a combo to the bag. */
  async function fillBag() {
    const app = await startApp({ brand, signedIn: true, restaurant: true });
    app.add(burger);
    app.add(side, { quantity: 2 });
    app.add(combo);
    await app.settled();
    app.redeem('set-price');
    return app;
  }

  async function priceFullBag() {
    const app = await fillBag();
    const { data: tally, error } = await priceBag(app);
    if (!tally) throw new Error(`The bag was not priced: ${JSON.stringify(error)}`);
    return { app, tally };
  }

  async function expectOneOrder(app: App, charged: number, timestamp = 1) {
    const { error } = await orderOutcome(app);
    expect(error).toBeUndefined();
    const placed = app.sandbox.orders.placed();
    expect(placed).toMatchObject([{ total: charged }]);
    expect(app.read(app.select.order.byId(placed[0]?.orderId))).toMatchObject({ total: charged });
    expect(app.actions.filter(app.endpoints.postOrder.matchFulfilled)).toMatchObject([{ payload: { timestamp } }]);
    expect(app.read(app.select.bag.items)).toEqual([]);
    expect(eventsNamed('purchase')).toMatchObject([{ transaction_id: placed[0]?.orderId }]);
  }

  async function expectNoOrder(app: App, error: object) {
    expect(await orderOutcome(app)).toMatchObject({ error });
    expect(app.sandbox.orders.placed()).toEqual([]);
    expect(app.read(app.select.bag.items)).toHaveLength(3);
    expect(eventsNamed('purchase')).toEqual([]);
  }

  it('is charged the price of the bag, and pays by saved card once, even after several presses', async () => {
    const { app, tally } = await priceFullBag();
    expect(tally.total).toBe(total);
    expect(tally.items.map(({ productId, quantity }) => [productId, quantity])).toEqual(
      expect.arrayContaining([
        [burger, 1],
        [side, 2],
        [combo, 1],
      ]),
    );
    expect(tally.discounts).toMatchObject([{ amount: saving, applied: { success: true } }]);
    expect(tally.subTotal).toBe(Number(app.read(app.select.bag.subtotals(true))));

    pressPayByCard(app);
    pressPayByCard(app, 'card-work', 2);

    await expectOneOrder(app, tally.total);
    expect(app.sandbox.requests(ORDER_SUBMIT_ROUTE)).toMatchObject([
      {
        body: {
          orderData: { discounts: { discountDetails: [{ type: 'OFFER_CODE' }] } },
          payments: [{ type: 'WALLET', details: { cardToken: 'card-everyday', amount: tally.total } }],
        },
      },
    ]);
    expect(app.read(app.select.bag.appliedDiscounts)).toEqual([]);
  });

  it('pays at the restaurant', async () => {
    const app = await fillBag();
    // Change a restaurant, because none of the sandbox's Mervos restaurants accepts payment in person.
    app.sandbox.catalog.changeStore('1001', { payInStore: true });
    const { data: tally } = await priceBag(app);

    pressPayInStore(app);

    await expectOneOrder(app, tally?.total ?? 0);
    expect(app.sandbox.requests(ORDER_SUBMIT_ROUTE)).toMatchObject([
      { body: { payments: [{ type: 'PAY_AT_LOCATION' }] } },
    ]);
  });

  it('gets a delivery, with a tip for the driver if the restaurant accepts tips', async () => {
    const app = await fillBag();
    await confirmAddress(app);
    const { data: tally } = await priceBag(app);
    expect(tally?.fees).toMatchObject([{ amount: 3.99 }]);
    app.dispatch(app.slices.checkout.actions.setSelectedTip({ id: 'own', amount: 4, type: ETipType.fixed }));

    pressPayByCard(app);

    const tip = brand === 'Mervos' ? 0 : 4;
    await expectOneOrder(app, roundToCents((tally?.total ?? 0) + tip));
    const orderData = {
      fulfillmentType: 'DELIVERY',
      ...(tip && { driverTip: tip }),
      deliveryAddress: { city: 'Chicago' },
    };
    expect(app.sandbox.requests(ORDER_SUBMIT_ROUTE)).toMatchObject([{ body: { orderData } }]);
  });

  it('pays one order with the phone’s wallet, and the next one with the card that they choose', async () => {
    const { app, tally } = await priceFullBag();
    const { nativePaymentFiServ, nativePaymentFP } = app.endpoints;
    const paymentData = { paymentType: EPaymentType.GOOGLE, googlePayInfo: { signature: 'signed' } };
    const payment = { paymentData, totalAmount: tally.total, tally, timestamp: 1 };
    pay(app, () =>
      brand === 'Nobix'
        ? app.dispatch(nativePaymentFiServ.initiate(payment))
        : app.dispatch(nativePaymentFP.initiate(payment)),
    );
    await expectOneOrder(app, tally.total);

    app.add(burger);
    await placeOrder(app);

    expect(app.sandbox.requests(ORDER_SUBMIT_ROUTE)).toMatchObject([
      { body: { payments: [{ type: EPaymentType.GOOGLE }] } },
      { body: { payments: [{ details: { cardToken: 'card-everyday' } }] } },
    ]);
  });

  it('pays partly by gift card, and the rest by saved card', async () => {
    const { app, tally } = await priceFullBag();
    await applyGiftCard(app, FIVE_DOLLAR_CARD);

    pressPayByCard(app);

    await expectOneOrder(app, tally.total);
    const payments = [
      { type: 'GIFT_CARD', details: { amount: 5 } },
      { type: 'WALLET', details: { amount: roundToCents(tally.total - 5) } },
    ];
    expect(app.sandbox.requests(ORDER_SUBMIT_ROUTE)).toMatchObject([{ body: { payments } }]);
    expect(app.read(app.select.payment.giftCards)).toEqual([]);
  });

  it('keeps the bag and the gift card balance when the card is declined, and pays with another', async () => {
    const { app, tally } = await priceFullBag();
    await applyGiftCard(app, FIVE_DOLLAR_CARD);

    pressPayByCard(app, 'card-declined');

    await expectNoOrder(app, { status: expect.any(Number) });
    expect(app.sandbox.giftCards.balanceOf(brand.toUpperCase() as Uppercase<typeof brand>, FIVE_DOLLAR_CARD)).toBe(5);
    expect(app.read(app.select.payment.giftCards)).toHaveLength(brand === 'Nobix' ? 0 : 1);
    expect(eventsNamed('errors')).toMatchObject([{ error_category: 'Checkout Error - Payment' }]);

    pressPayByCard(app, 'card-work', 2);

    await expectOneOrder(app, tally.total, 2);
    const [first, second] = app.sandbox.requests(ORDER_SUBMIT_ROUTE).map(({ body }) => app.core.textAt(body, 'cartId'));
    expect(first).not.toBe(second);
  });

  it('can’t order for a time that has filled up since the price request, and chooses another one', async () => {
    const app = await fillBag();
    app.dispatch(setFulfillmentTimeAction(TWO_O_CLOCK));
    await priceBag(app);
    app.sandbox.timeSlots.fill(TWO_O_CLOCK);

    pressPayByCard(app);
    await expectNoOrder(app, { data: { code: 'INVALID_PICKUP_TIME' } });

    app.dispatch(setFulfillmentTimeAction('2026-06-10T22:00:00.000Z'));
    const { data: tally } = await priceBag(app);
    pressPayByCard(app, 'card-everyday', 2);
    await expectOneOrder(app, tally?.total ?? 0, 2);
    expect(app.sandbox.requests(ORDER_SUBMIT_ROUTE).at(-1)?.body).toMatchObject({
      orderData: { isAsap: false, requestedDateTime: '2026-06-10T22:00:00Z' },
    });
  });

  it('is never charged a new price without having seen it', async () => {
    const { app, tally } = await priceFullBag();
    const price = roundToCents((app.read(app.select.menu.products)[side]?.defaultPrice ?? 0) + 1);
    app.sandbox.catalog.setPrice(side, price);

    pressPayByCard(app);
    await expectNoOrder(app, { status: 400 });

    const { error } = await priceBag(app);
    expect(error).toMatchObject({ meta: { priceChangesItems: [{ productId: side }] } });
    expect(app.read(app.select.bag.items)).toContainEqual(expect.objectContaining({ productId: side, price }));

    const { data: newTally } = await priceBag(app);
    expect(newTally?.subTotal).toBe(roundToCents(tally.subTotal + 2));
    pressPayByCard(app, 'card-everyday', 2);
    await expectOneOrder(app, newTally?.total ?? 0, 2);
  });

  it('gets one order if the response is lost', async () => {
    const { app, tally } = await priceFullBag();
    app.sandbox.faults.add(ORDER_SUBMIT_ROUTE, { breakOff: 'after' });

    pressPayByCard(app);

    await expectOneOrder(app, tally.total);
    expect(app.sandbox.requests(ORDER_SUBMIT_ROUTE)).toHaveLength(1);
  });

  it('gets one order if there is no response and they press again', async () => {
    const { app, tally } = await priceFullBag();
    app.sandbox.faults.add(ORDER_SUBMIT_ROUTE, { delayMs: 600_000 });
    const stopWaitingForAnswer = holdTimers('Timeout', SUBMIT_PATIENCE_MS);

    pressPayByCard(app);
    await app.until(() => app.sandbox.orders.placed().length);
    pressPayByCard(app, 'card-everyday', 2);
    expect(app.sandbox.requests(STATUS)).toEqual([]);
    await stopWaitingForAnswer();

    await expectOneOrder(app, tally.total);
    expect(app.sandbox.requests(ORDER_SUBMIT_ROUTE)).toHaveLength(1);
  });
});

test.each(['Mervos', 'ZAQ'] as const)(
  '%s sends no sold-out topping to the kitchen, but does send what was taken off',
  async (brand) => {
    const app = await startApp({ brand, signedIn: true, restaurant: true });
    const { modifierGroups: bacon = [] } = withModifier(app, BURGER[brand], 'with-bacon');
    const noPickles = aSelection('comes-with', aChoice('with-pickles', { quantity: 0 }));
    app.add(BURGER[brand], { modifierGroups: [...bacon, ...noPickles] });
    for (const id of ['with-bacon', 'with-pickles']) app.sandbox.catalog.setUnavailable(id);
    await app.pickRestaurant();

    await placeOrder(app);

    const takenOff = expect.objectContaining({ productId: 'with-pickles', quantity: 0 });
    const modifierGroups = [{ modifiers: [] }, { modifiers: expect.arrayContaining([takenOff]) }];
    expect(app.sandbox.requests(ORDER_SUBMIT_ROUTE)).toMatchObject([
      { body: { orderData: { products: [{ modifierGroups }] } } },
    ]);
  },
);
