import { EPickUpOptions, ETipType, setFulfillmentTimeAction } from '@corvane/core';
import {
  applyGiftCard,
  BURGER,
  confirmAddress,
  orderOutcome,
  payWithoutAnswer,
  pressPayByCard,
  priceBag,
  SIDE,
} from '../../../../testing/checkout';
import { type App, startApp } from '../../../../testing/startApp';

const FIVE_DOLLARS = '6006490000000005';
const TEN_DOLLARS = '6006490000000010';

const giveTip = ({ dispatch, slices }: App, amount: number) =>
  dispatch(slices.checkout.actions.setSelectedTip({ id: 'own', amount, type: ETipType.fixed }));

async function typeCode({ dispatch, endpoints, getState, settled }: App, code: string) {
  const { createPromoCodeRequest } =
    jest.requireActual<typeof import('../../createPromoCodeRequest')>('../../createPromoCodeRequest');
  await dispatch(endpoints.applyPromoCode.initiate(await createPromoCodeRequest(code, getState))).unwrap();
  await settled();
}

/** Refreshes the orders, as the app does when the customer opens them. This also checks the pending order. */
async function findOrder(app: App) {
  const { refreshOrders } = jest.requireActual<typeof import('./refreshOrders')>('./refreshOrders');
  await refreshOrders(app.queryApi, app.store);
  await app.until(() => !app.getState().order.pending);
  await app.settled();
}

const nextOrder = ({ getState, lines, read, select }: App) => ({
  lines: lines(),
  offers: read(select.bag.appliedDiscounts).map(({ id }) => id),
  code: read(select.bag.appliedPromoCode)?.promoCode,
  tip: read(select.checkout.selectedTip)?.amount,
  giftCards: read(select.payment.giftCards).map(({ balanceValue }) => balanceValue),
  pickupOption: getState().checkout.selectedOptionForPickUp,
});

const NOTHING = { offers: [], code: undefined, tip: undefined, giftCards: [], pickupOption: undefined };

describe.each(['Mervos', 'ZAQ', 'Nobix'] as const)('a pending order of %s that is found later', (brand) => {
  /** Leaves an order pending: a burger with a tip, a gift card, and an offer or a promo code. */
  async function orderWithoutAnswer() {
    const app = await startApp({ brand, signedIn: true, restaurant: true });
    app.add(BURGER[brand]);
    if (brand === 'Mervos') app.redeem('set-price');
    else await typeCode(app, 'SAVE10');
    await app.settled();
    await payWithoutAnswer(app, true, {
      async pay() {
        giveTip(app, 1);
        app.dispatch(app.slices.checkout.actions.setOptionForPickUp(EPickUpOptions.DRIVE_THROUGH));
        await applyGiftCard(app, FIVE_DOLLARS);
        pressPayByCard(app);
      },
    });
    return app;
  }

  test('removes everything that belonged to it, and leaves the dish that was added since', async () => {
    const app = await orderWithoutAnswer();
    app.add(SIDE[brand]);
    await findOrder(app);
    expect(nextOrder(app)).toMatchObject({ ...NOTHING, lines: [`201: 1 ${SIDE[brand]}`] });
  });

  test('leaves the tip that checkout shows for other dishes', async () => {
    const app = await orderWithoutAnswer();
    for (const { lineItemId } of app.read(app.select.bag.items)) {
      app.dispatch(app.slices.bag.actions.removeMarkedItem(lineItemId));
    }
    app.add(SIDE[brand]);
    await priceBag(app);
    await findOrder(app);
    expect(nextOrder(app)).toMatchObject({ lines: [`201: 1 ${SIDE[brand]}`], tip: 1 });
  });

  test('leaves nothing if no other dish was added, whatever was typed since', async () => {
    const app = await orderWithoutAnswer();
    giveTip(app, 3);
    await applyGiftCard(app, TEN_DOLLARS);
    await findOrder(app);
    expect(nextOrder(app)).toEqual({ ...NOTHING, lines: [] });
  });

  test('leaves the next order’s details as they were typed, and its price', async () => {
    const app = await orderWithoutAnswer();
    app.dispatch(app.slices.bag.actions.clearBag());
    app.dispatch(app.slices.bag.actions.clearOffersAction());
    app.add(BURGER[brand]);
    app.add(SIDE[brand]);
    if (brand === 'Mervos') app.redeem('percent-off');
    else await typeCode(app, 'SORRY');
    await app.settled();
    app.dispatch(setFulfillmentTimeAction('2026-06-10T23:15:00.000Z'));
    await priceBag(app);
    giveTip(app, 3);
    await applyGiftCard(app, TEN_DOLLARS);
    app.dispatch(app.slices.checkout.actions.setOptionForPickUp(EPickUpOptions.STALL));
    const typed = nextOrder(app);
    const total = app.read(app.select.tally.totalAmount);

    await findOrder(app);

    expect(nextOrder(app)).toEqual(typed);
    expect(app.read(app.select.tally.hasCurrentPrice)).toBe(true);
    pressPayByCard(app, 'card-everyday', 2);
    expect((await orderOutcome(app)).data).toMatchObject({ total });
  });
});

test('a pending order of Nobix that is found later removes its card, even if the next order is a delivery', async () => {
  const app = await startApp({ brand: 'Nobix', signedIn: true, restaurant: true });
  app.add(BURGER.Nobix);
  app.dispatch(app.slices.payment.actions.chooseCard('card-work'));
  await payWithoutAnswer(app, true);
  app.add(SIDE.Nobix);
  await confirmAddress(app);
  await findOrder(app);
  expect(app.lines()).toHaveLength(1);
  expect(app.read(app.select.payment.chosenCard)).toBeUndefined();
});

test.each([
  ['has split before and left', ['combo'], []],
  ['splits afterwards', [], ['combo']],
])('a pending order of Mervos that is found later removes all of its meals if a deal %s', async (_, before, after) => {
  const app = await startApp({ signedIn: true, restaurant: true });
  app.add('little-carver-meal', { quantity: 4 });
  for (const id of before) app.redeem(id);
  await app.settled();
  await payWithoutAnswer(app, true);
  for (const id of before) app.dispatch(app.slices.bag.actions.removeOfferFromBagAction(id));
  for (const id of after) app.redeem(id);
  await app.settled();
  expect(app.lines()).toHaveLength(1 + after.length);

  await findOrder(app);
  expect(app.lines()).toEqual([]);
});
