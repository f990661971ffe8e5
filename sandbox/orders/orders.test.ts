/*
 * Runs orders through the sandbox's endpoints, from pricing and paying to canceling, checking in
 * and history. Most tests price a bag first, because submitting is checked against what was
 * priced, and then look for side effects on the gift card, the offer and the points. The sandbox
 * is started anew at noon for each test, so balances and redeemed offers don't carry over, and
 * time passes when a test advances the clock.
 */
import { EOrderStatuses } from '@corvane/core/domain';
import { BRANDS } from '../brand';
import { MINUTE } from '../durations';
import type { Sandbox } from '../startSandbox';
import { customerOf, NOON, withOffer } from '../testing/customerOf';

const BAG = ['cruiser-burger'];
/**
 * The price of `BAG` without an offer or a tip. The payments below are chosen to add up to it, or
 * to miss it on purpose.
 */
const TOTAL = 5.83;
const GIFT_CARD = '6006490000000005';

const byCard = (amount: number, cardToken = 'card-everyday') => ({ type: 'WALLET', details: { amount, cardToken } });
const byGiftCard = (amount: number, prepaidCardPin = '1234') => ({
  type: 'GIFT_CARD',
  details: { amount, prepaidCardNumber: GIFT_CARD, prepaidCardPin },
});

let sandbox: Sandbox;
let alex: ReturnType<typeof customerOf>;

beforeEach(async () => {
  sandbox = await startSandbox({ now: NOON });
  alex = customerOf(sandbox, 'NOBIX');
});

/**
 * The name and phone number have to match the contact of the order, so a different `lastName`
 * plays a stranger.
 */
const statusOf = (idempotentId: string, lastName = 'Rivera') =>
  alex.call(`POST /order/status?idempotentId=${idempotentId}`, { lastName, phoneNumber: '3125550142' });

const pointsBalance = async () => (await alex.call('GET /customer/account/loyalty')).pointsBalance;

test('a priced bag is ordered once, and the order is found under the id of its pricing', async () => {
  const { idempotentId } = await alex.price(BAG);
  // Before anything is submitted there is no status at all, not even a canceled one.
  expect(await statusOf(idempotentId)).toEqual({ isOrderExists: false, idempotentId });

  // The tip has to be paid too: 2 + 4.83 = 6.83, which is 5.83 for the food and 1 for the tip.
  const submit = () => alex.submit(BAG, [byGiftCard(2), byCard(4.83)], { serverTip: 1 });
  const order = await submit();
  expect(order).toMatchObject({ idempotentId, total: 6.83, orderStatus: 'POS_SUBMITTED' });
  expect(await submit()).toMatchObject({ data: 'Duplicate order' });

  // The gift card starts with $5, and $2 of it went to this order. The refused duplicate took
  // nothing more.
  expect(sandbox.giftCards.balanceOf('NOBIX', GIFT_CARD)).toBe(3);
  expect(await statusOf(idempotentId)).toMatchObject({ isOrderExists: true, orderId: order.orderId });
  expect(await statusOf(idempotentId, 'Stranger')).toMatchObject({ isOrderExists: false });
  // Seven sample orders and the new one make eight, with the newest first.
  expect(await alex.call('GET /order/history?size=2')).toMatchObject({ orders: [order, {}], totalElements: 8 });
  expect(
    await customerOf(sandbox, 'NOBIX', 'sam@example.com').call(`GET /orderinfo?orderId=${order.orderId}`),
  ).toMatchObject({
    code: 'NOT_FOUND',
  });
});

// Each row breaks one rule of paying. In the last one, 3 + 2.83 = 5.83 is the right total and each
// part is below the card's $5, so the refusal shows that the parts are added up per card. Where a
// valid gift card payment comes before a bad one, the unchanged balance shows that it wasn't kept.
test.each([
  ['a cent too little', [byCard(5.82)], { code: 'PAYMENT_AMOUNT_LOWER' }],
  ['a cent too much', [byGiftCard(1), byCard(4.84)], { code: 'PAYMENT_AMOUNT_HIGHER' }],
  ['no payment', [{ type: 'NO_PAYMENT' }], { code: 'PAYMENT_AMOUNT_LOWER' }],
  ['a declined card', [byGiftCard(1), byCard(4.83, 'card-declined')], { type: 'CREDIT_CARD_DECLINED' }],
  ['a card that is not in the wallet', [byCard(TOTAL, 'stolen')], { code: 'PAYMENT_NOT_VALID' }],
  ['a wrong PIN', [byGiftCard(1, '0000'), byCard(4.83)], { code: 'PAYMENT_NOT_VALID' }],
  ['one gift card twice over its balance', [byGiftCard(3), byGiftCard(2.83)], { type: 'INSUFFICIENT_FUNDS' }],
])('%s takes nothing, and the bag can be paid another way', async (_title, payments, refusal) => {
  const { idempotentId } = await alex.price(BAG);

  expect(await alex.submit(BAG, payments)).toMatchObject(refusal);
  expect(sandbox.giftCards.balanceOf('NOBIX', GIFT_CARD)).toBe(5);
  expect(await statusOf(idempotentId)).toMatchObject({ isOrderExists: false, orderStatus: 'CANCELLED' });
  // The refusal doesn't use up the pricing: the same bag goes through without being priced again,
  // under the same id.
  expect(await alex.submit(BAG, [{ type: 'PAY_AT_LOCATION' }])).toMatchObject({ idempotentId, total: TOTAL });
});

// Each row changes one thing about the priced order: the food, the offer or the customer.
test.each<[string, string[], object]>([
  ['other food', ['double-cruiser'], { ...withOffer('nobix-alex-set-price'), customerId: 'nobix-alex' }],
  ['no deal', BAG, { customerId: 'nobix-alex' }],
  ['another deal', BAG, { ...withOffer('nobix-alex-amount-off'), customerId: 'nobix-alex' }],
  ['another customer', BAG, { ...withOffer('nobix-alex-set-price'), customerId: 'nobix-sam' }],
])('an order with %s is not what was priced', async (_, food, more) => {
  const priced = { ...withOffer('nobix-alex-set-price'), customerId: 'nobix-alex' };
  const { total } = await alex.price(BAG, priced);
  // The amount paid is the priced total, so the refusal can't be due to the payment. The matching
  // order afterwards shows that a mismatch leaves the pricing usable.
  expect(await alex.submit(food, [byCard(total)], more)).toMatchObject({ code: 'VALIDATION' });
  expect(await alex.submit(BAG, [byCard(total)], priced)).toMatchObject({ total });
});

test('an order must still be there to have', async () => {
  await alex.price(BAG);

  // The dish runs out between pricing and submitting, so availability has to be checked again at
  // the second step.
  sandbox.catalog.setUnavailable('cruiser-burger');
  expect(await alex.submit(BAG, [byCard(TOTAL)])).toMatchObject({
    data: { errors: [{ productId: 'cruiser-burger' }] },
  });
});

test('a guest pays with what the hosted forms handed back, but not at a restaurant that takes no payments', async () => {
  const guest = customerOf(sandbox, 'MERVOS', null);
  await guest.price(['hearth-classic']);
  expect(await guest.submit(['hearth-classic'], [{ type: 'PAY_AT_LOCATION' }])).toMatchObject({
    code: 'PAYMENT_NOT_VALID',
  });

  const payments = [
    { type: 'GIFT_CARD', details: { amount: 5, keys: sandbox.gateway.enterCard(GIFT_CARD).paymentKeys.slice(1) } },
    { type: 'CARD', details: { amount: 0.5, keys: sandbox.gateway.enterCard().paymentKeys } },
  ];
  // The two payments cover the total together: 5 + 0.5 = 5.5.
  expect(await guest.submit(['hearth-classic'], payments)).toMatchObject({ total: 5.5 });
});

test('cancelling gives back the gift card, the offer and the points, once', async () => {
  const offer = withOffer('nobix-alex-set-price');
  const { idempotentId, total } = await alex.price(BAG, offer);
  await alex.submit(BAG, [byGiftCard(total)], offer);
  // The order earned 30 points on top of the 1200 that Alex has at the start.
  expect(await pointsBalance()).toBe(1230);
  // While the order stands, its offer counts as used and can't be priced again.
  expect(await alex.price(BAG, offer)).toMatchObject({ data: { errors: [{ reasonCode: 'OFFER_VALIDATION_ERROR' }] } });

  await alex.call('POST /order/cancel', { idempotentId });
  // The second request succeeds but gives nothing back, or the points and the gift card below
  // could end up above 1200 and $5.
  expect(await alex.call('POST /order/cancel', { idempotentId })).toMatchObject({ order: { status: 'CANCELLED' } });
  expect(await pointsBalance()).toBe(1200);
  expect(sandbox.giftCards.balanceOf('NOBIX', GIFT_CARD)).toBe(5);
  expect(await alex.price(BAG, offer)).toMatchObject({ total });
});

test('an order moves with the kitchen, which decides over cancelling and checking in', async () => {
  const { idempotentId } = await alex.price(BAG);
  const { orderId } = await alex.submit(BAG, [byCard(TOTAL)]);
  const checkIn = async (locationIdentifier: number) => {
    const answer = await alex.call('POST /visit/checkin?locationId=3001', {
      fulfillment: { visit: { locationType: 'STALL', locationIdentifier, time: NOON } },
      order: { idempotentId, posOrderId: orderId, id: orderId },
      customer: { phoneNumber: { number: '' } },
    });
    return answer.code ?? 'checked in';
  };

  // After three minutes the food is being prepared. That is too late to cancel, but checking in is
  // still possible.
  sandbox.clock.advance(3 * MINUTE);
  expect(await alex.call('POST /order/cancel', { idempotentId })).toMatchObject({
    data: { code: 'OMS0051', orderStatus: 'PREPARING_FOOD' },
  });
  // Stall 4 works, 13 is the broken one, and 99 is beyond the last stall, 24.
  expect(await Promise.all([4, 13, 99].map(checkIn))).toEqual([
    'checked in',
    'SPOT_CURRENTLY_UNAVAILABLE',
    'SPOT_IS_INVALID',
  ]);

  // At this speed, two more seconds are enough for the food to be ready, and another fifteen for
  // the order to be fulfilled.
  sandbox.orders.setSpeed(60);
  sandbox.clock.advance(2000);
  expect(await statusOf(idempotentId)).toMatchObject({ orderStatus: 'READY_FOR_PICKUP' });
  sandbox.clock.advance(15_000);
  expect(await statusOf(idempotentId)).toMatchObject({ orderStatus: 'FULFILLED' });
  expect(await checkIn(4)).toBe('ORDER_NOT_WAITING');
});

test('a given order moves with the kitchen until a control fixes its status', async () => {
  const sam = customerOf(sandbox, 'NOBIX', 'sam@example.com');
  // An order given with a `displayStatus` keeps that text and has no `orderStatus`, so the
  // kitchen's progress doesn't show on it.
  sandbox.orders.give('NOBIX', 'sam@example.com', { displayStatus: 'Ready for pickup' });
  const [orderId = ''] = sandbox.orders.give('NOBIX', 'sam@example.com');
  sandbox.clock.advance(3 * MINUTE);
  const { orders } = await sam.call('GET /order/history?size=5');
  expect(orders).toMatchObject([{ orderId, orderStatus: 'PREPARING_FOOD' }, { displayStatus: 'Ready for pickup' }]);
  expect(orders[1].orderStatus).toBeUndefined();

  // A status set by hand replaces the one that follows from the time passed.
  sandbox.orders.setStatus(orderId, EOrderStatuses.VOID);
  expect(await sam.call(`GET /orderinfo?orderId=${orderId}`)).toMatchObject({ orderStatus: 'VOID' });
});

test.each(BRANDS)('the samples of %s fit its menu', async (brand) => {
  const customer = customerOf(sandbox, brand);
  const history = await customer.call('GET /order/history?size=10');
  // NOBIX wraps its history in an object, while the other brands return the list itself.
  expect(history.orders ?? history).toHaveLength(7);

  const { offers, certificates } = await customer.call('GET /customer/account/rewards?status=ALL');
  // A lower bound, so that sample offers can be added freely. ZAQ has the shortest table, with 12
  // rows.
  expect(offers.length).toBeGreaterThanOrEqual(10);
  expect(certificates).toHaveLength(1);
});
