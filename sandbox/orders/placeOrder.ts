/*
 * Takes an order request from validation to a stored order. `placeOrder` looks up the quote behind
 * the bag, prices the bag again, checks the customer's choices and builds the record, whose total
 * the payments then have to cover. Offers are redeemed and points awarded after the payments, so
 * an order rejected earlier leaves them untouched. The quote carries shared state: its id guards
 * against placing the same order twice, and its `wasRefused` flag tells whether the last attempt
 * failed.
 */
import {
  EOrderOption,
  EOrderStatuses,
  EPaymentErrorCode,
  EPickUpOptions,
  type OrderRecord,
  type PointsActivityLine,
  type PricedLine,
  type TallyDiscount,
} from '@corvane/core/domain';
import { z } from 'zod';
import { checked } from '../http/checked';
import { Refusal } from '../http/Refusal';
import { toCents, toDollars } from '../money';
import type { Shopper } from '../offers/promoCodes';
import { setRedeemed } from '../offers/redemption';
import { dollarsSchema, paymentSchema, takePayments } from '../payments/takePayments';
import { bagFields } from '../pricing/bagSchemas';
import { savingOf } from '../pricing/bill';
import { type PricedBag, priceBag } from '../pricing/priceBag';
import type { World } from '../world';
import { orderRecord } from './orderRecord';
import { serviceOf } from './storeTimes';

/**
 * Both objects are strict, so an unknown key fails validation instead of being dropped. A new
 * field in the app's request has to be added here first.
 */
export const orderBody = z.strictObject({
  orderData: z.strictObject({
    ...bagFields,
    fulfillmentSubType: z.enum(EPickUpOptions).optional(),
    marketingSignup: z.boolean().optional(),
    driverTip: dollarsSchema.optional(),
    serverTip: dollarsSchema.optional(),
    idempotentId: z.string().optional(),
  }),
  payments: z.array(paymentSchema).min(1),
  deviceId: z.string().max(32),
  cartId: z.string().optional(),
  ipAddress: z.string().optional(),
});

/**
 * Not strict, unlike `orderBody`, so `placeOrder` can pass all of `orderData` and have just these
 * three fields checked.
 */
const guestContact = z.object({ email: z.email(), firstName: z.string().min(1), lastName: z.string().min(1) });

type OrderBody = z.infer<typeof orderBody>;

const invalidOrder = (message: string) => new Refusal(400, EPaymentErrorCode.VALIDATION, message);

function checkChoices({ bill, store }: PricedBag, orderData: OrderBody['orderData']): void {
  const { fulfillmentType, fulfillmentSubType, driverTip = 0, serverTip = 0 } = orderData;
  const isDelivery = fulfillmentType === EOrderOption.DELIVERY;
  // A pickup order with a `driverTip` of 2 gives `[0, 2]` here and is rejected, because the tip
  // belongs to the other kind of order.
  const [tip, misplacedTip] = isDelivery ? [driverTip, serverTip] : [serverTip, driverTip];
  // A bill without `maxTip` has a limit of 0, so a positive tip is rejected. A tip of exactly the
  // maximum passes.
  if (misplacedTip > 0 || tip > (bill.maxTip?.amount ?? 0)) throw invalidOrder('This tip cannot be taken.');
  if (!isDelivery && fulfillmentSubType && !serviceOf(store, fulfillmentSubType)) {
    throw invalidOrder(`This restaurant does not offer ${fulfillmentSubType}.`);
  }
}

/**
 * Calls itself for child items, so the nesting of a meal is kept. A line without children gets
 * `undefined`, not an empty list.
 */
const activityLine = ({ lineItemId, quantity, description, price, childItems }: PricedLine): PointsActivityLine => ({
  lineId: lineItemId,
  quantity,
  description,
  value: price,
  childItems: childItems?.map(activityLine),
});

/** Returns a function that removes the points again, or `undefined` for a guest. */
function awardPoints({ points }: World, { account }: Shopper, record: OrderRecord): (() => void) | undefined {
  if (!account) return undefined;
  const { orderId, subTotal, tax, items, storeData, discounts = [] } = record;
  // One applied item without a `lineItemId` is enough to make it a discount on fees. A discount
  // without `appliedItems` doesn't count as one.
  const isOnFees = ({ appliedItems }: TallyDiscount) => appliedItems?.some(({ lineItemId }) => !lineItemId);
  // In cents. Discounts on fees don't reduce the points: with a subtotal of $20, $3 off a dish and
  // $2 off a fee, `spent` is 2000 - 300 = 1700.
  const spent = toCents(subTotal) - savingOf(discounts.filter((discount) => !isOnFees(discount)));
  const details = items?.map(activityLine);
  const earned = points.earn(account, spent, {
    storeId: storeData?.storeId,
    storeLocation: storeData?.contactDetails?.addressLine1,
    transaction: { number: orderId, total: subTotal, tax, pointsEligibleTotal: toDollars(spent), details },
    offers: discounts.map(({ code = '', name = '' }) => ({ code, title: name })),
  });
  return () => points.takeBack(account, spent, earned);
}

/** Also takes the payments. Throws if the order is rejected. */
export function placeOrder(world: World, shopper: Shopper, { orderData, payments }: OrderBody, sellingChannel: string) {
  const { clock, orders, quotes, url } = world;
  if (!shopper.account) checked('contact of a guest', guestContact, orderData);
  const quote = quotes.behind(shopper, orderData);
  if (!quote) throw invalidOrder('This bag has not been priced as it is.');
  // Must run before `wasRefused` is set. Otherwise, a repeated request would mark the quote of a
  // successful order as refused.
  if (orders.byIdempotentId(quote.id)) {
    throw new Refusal(400, EPaymentErrorCode.ORDER_FAILED, 'This order has been placed already.', {
      data: EOrderStatuses.DUPLICATE_ORDER,
    });
  }

  // If a check below throws, `POST /order/status` then returns `CANCELLED`.
  quote.wasRefused = true;
  const { isAsap, requestedDateTime } = orderData;
  // Use `quote.bag`, because `orderData` lacks the automatic discounts, which the bill must contain.
  const priced = priceBag(world, shopper, { ...quote.bag, isAsap, requestedDateTime });
  const { store, appliedOffers } = priced;
  checkChoices(priced, orderData);

  // Built before the payments, because they need `record.total`. `nextId` depends on the number of
  // placed orders, so a rejected order uses up no id. Of a card number, the record keeps the last
  // four characters.
  const record = orderRecord({
    ...priced,
    orderId: orders.nextId(),
    idempotentId: quote.id,
    brand: shopper.brand,
    account: shopper.account,
    created: clock.now(),
    orderData,
    sellingChannel,
    trackingUrl: `${url}/pages/${shopper.brand.toLowerCase()}/delivery`,
    payments: payments.map(({ type, details }) => ({
      paymentType: type,
      cardIssuer: details?.cardIssuer,
      maskedCardNumber: (details?.maskedCardNumber ?? details?.prepaidCardNumber)?.slice(-4),
    })),
  });

  // The result lists the cards and amounts that `refund` pays back. Paying at the restaurant is
  // possible for pickup if the store allows it.
  const charges = takePayments(world, shopper, payments, {
    due: toCents(record.total),
    mayPayAtLocation: Boolean(store.payInStore) && orderData.fulfillmentType === EOrderOption.PICKUP,
    mustPayAtLocation: Boolean(store.isPayInStoreOnlyAvailable),
  });
  for (const offer of appliedOffers) setRedeemed(world, shopper, offer, true);
  const takePointsBack = awardPoints(world, shopper, record);
  if (orderData.marketingSignup && shopper.account) world.profiles.subscribeToEmails(shopper.account);
  // Reached only if nothing above has thrown, so a failed payment leaves the flag set.
  quote.wasRefused = false;

  // Run this at most once per order, because each call adds the amounts to the balances again. For
  // a guest, there are no points to take back.
  function refund(): void {
    for (const { card, amount } of charges) card.balance += amount;
    for (const offer of appliedOffers) setRedeemed(world, shopper, offer, false);
    takePointsBack?.();
  }
  // `add` sets `placedAt`. Without a `finalStatus`, the order then progresses with the kitchens'
  // clock. The contact stays outside `record`, which is the part that the app receives.
  return orders.add({ record, refund, contact: { lastName: orderData.lastName, phoneNumber: orderData.phoneNumber } });
}
