/*
 * Assembles the order record that the back end returns, from a finished bill and the facts of the
 * order. Nothing is priced here: items, discounts, fees and tax come from the bill, and tips are
 * added to its total. Both `orderFromRow` for sample orders and other callers with a tracking link
 * or a sales channel can use it, because those facts are optional.
 */
import {
  EOrderOption,
  EPickUpOptions,
  EPickupTimeType,
  type OrderData,
  type OrderPaymentSummary,
  type OrderRecord,
  type StoreInfo,
} from '@corvane/core/domain';
import type { Brand } from '../brand';
import { isoOf } from '../durations';
import type { Account } from '../identity/accounts';
import { toCents, toDollars } from '../money';
import type { Bill } from '../pricing/bill';

/**
 * `products` and `locationId` are left out of `orderData`, because the record takes its items from
 * `bill` and its location from `store`.
 */
type OrderFacts = {
  orderId: string;
  idempotentId: string;
  brand: Brand;
  account?: Account;
  created: number;
  store: StoreInfo;
  /** The time of pickup or delivery. */
  time: number;
  bill: Bill;
  orderData: Omit<OrderData, 'products' | 'locationId'>;
  payments: OrderPaymentSummary[];
  sellingChannel?: string;
  trackingUrl?: string;
};

/** In the back end's format, but without the order's status. */
export function orderRecord({ orderId, bill, orderData, store, ...facts }: OrderFacts): OrderRecord {
  const { fulfillmentType, instructions, driverTip, serverTip } = orderData;
  // A drive-in usually brings the food to the customer's parking space (`STALL`).
  const usualPickup = store.features?.hasStall ? EPickUpOptions.STALL : EPickUpOptions.PICKUP;
  // A subtype chosen in the order wins over the restaurant's usual one.
  const fulfillmentSubType = orderData.fulfillmentSubType ?? usualPickup;
  const pickupTime = isoOf(facts.time);
  const locationId = store.storeId;
  // A delivery carries the tracking link, under two names, and a pickup carries the way and place
  // of collection.
  const handOver =
    fulfillmentType === EOrderOption.DELIVERY
      ? { instructions, deliveryTrackingURL: facts.trackingUrl, statusUrl: facts.trackingUrl }
      : { fulfillmentSubType, pickupInstructions: instructions, pickup: { pickupTime, locationId } };

  // Discounts that didn't apply are dropped. The total is summed in whole cents to avoid rounding
  // errors: a bill of 5.83 with a server tip of 1 is 583 + 100 = 683 cents, or 6.83. An empty
  // email falls back to the account's.
  return {
    orderId,
    confirmationNumber: orderId,
    idempotentId: facts.idempotentId,
    brandId: facts.brand,
    customerId: facts.account?.id,
    email: orderData.email || facts.account?.email,
    created: isoOf(facts.created),
    storeData: store,
    items: bill.items,
    subTotal: bill.subTotal,
    discounts: bill.discounts?.filter(({ applied }) => applied?.success),
    fees: bill.fees,
    tax: bill.tax,
    appliedTips: { driverTip, serverTip },
    total: toDollars(toCents(bill.total) + toCents(driverTip) + toCents(serverTip)),
    currencyCode: 'USD',
    sellingChannel: facts.sellingChannel,
    multiplePayments: facts.payments,
    pickupTime,
    pickupTimeType: orderData.isAsap ? EPickupTimeType.ASAP : EPickupTimeType.FUTURE,
    deliveryAddress: orderData.deliveryAddress,
    instructions,
    fulfillment: {
      ...handOver,
      fulfillmentType,
      pickupTime,
      timeRange: { startTime: pickupTime },
      storeLocation: { locationId },
    },
  };
}
