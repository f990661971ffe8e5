import {
  EOrderOption,
  EOrderStatuses,
  EPickUpOptions,
  EPickupTimeType,
  handOverTimeOf,
  hasPickupOptionMap,
  type OrderRecord,
  type StoreInfo,
  sumOf,
} from '@corvane/core';
import {
  checkInOrderStatusSet,
  NOBIX_CHECKIN_EXCLUDING_PICKUP,
  orderCancelledStatusSet,
  orderFulfilledStatusSet,
  pickupOptionsWithCheckIn,
} from '../../config/constants/orders';
import type { OrderWithStatus } from './currentOrders';

export type OrderStage = 'inProgress' | 'fulfilled' | 'cancelled';

/** Returns `inProgress` for every status that is neither fulfilled nor cancelled, even an unknown one. */
export function stageOf(order?: OrderWithStatus): OrderStage {
  if (orderFulfilledStatusSet.has(order?.orderStatus)) return 'fulfilled';
  return orderCancelledStatusSet.has(order?.orderStatus) ? 'cancelled' : 'inProgress';
}

/**
 * Returns the confirmation number, by which screens and actions identify an order. The record's `orderId` is the back
 * end's own id.
 */
export const orderIdOf = (order: OrderRecord) => String(order.confirmationNumber ?? '');

/** An order without a type counts as a pickup. */
export const isDeliveryOrder = (order?: OrderRecord) =>
  order?.fulfillment?.fulfillmentType?.toUpperCase() === EOrderOption.DELIVERY;

/**
 * Returns the status to show. A delivery that is "ready for pickup" is waiting for its driver, so the customer sees it
 * as still in preparation.
 */
export const displayedStatusOf = (order: OrderRecord): EOrderStatuses | undefined =>
  isDeliveryOrder(order) && order.orderStatus === EOrderStatuses.READY_FOR_PICKUP
    ? EOrderStatuses.PREPARING_FOOD
    : order.orderStatus;

export const isAsapOrder = (order: OrderRecord) => order.pickupTimeType === EPickupTimeType.ASAP;

/** Returns the time zone of the order's restaurant. */
export const timeZoneOf = (order: OrderRecord) => order.storeData?.storeTimezone;

/** Returns how many items the order contains. For example, "2 x Fries" counts as two. */
export const itemsQuantityOf = (order: OrderRecord) => sumOf(order.items, ({ quantity }) => quantity);

/** Returns the sum of the order's tips. */
export const tipOf = (order: OrderRecord) => sumOf(Object.values(order.appliedTips ?? {}), (tip) => tip);

/**
 * Returns the pickup option that is chosen by default. At a drive-in, this is the customer's parking space ("stall").
 * Other restaurants have no default option.
 */
export const defaultPickupOptionOf = (store?: StoreInfo): EPickUpOptions | undefined =>
  store?.features?.hasStall ? EPickUpOptions.STALL : undefined;

/**
 * Returns the pickup option with which the customer checks in. If the order has no pickup option, or just the plain
 * "pickup", this is the parking space (`STALL`).
 */
export function checkInPickupOptionOf(order?: OrderRecord): EPickUpOptions {
  const option = order?.fulfillment?.fulfillmentSubType;
  return option && Object.hasOwn(NOBIX_CHECKIN_EXCLUDING_PICKUP, option) ? option : EPickUpOptions.STALL;
}

/** True if the restaurant brings the order out to the customer, who has to check in on arrival. */
function isBroughtOut(order: OrderRecord): boolean {
  const option = checkInPickupOptionOf(order);
  const feature = hasPickupOptionMap[option];
  const isMissing = !!feature && order.storeData?.features?.[feature] === false;
  return !isDeliveryOrder(order) && !isMissing && pickupOptionsWithCheckIn.has(option);
}

/** True if the customer can check in now, to tell the restaurant that they have arrived. */
export const canCheckIn = (order: OrderRecord): boolean =>
  isBroughtOut(order) && checkInOrderStatusSet.has(order.orderStatus);

const HOUR_MS = 60 * 60_000;

/**
 * For how many hours after its pickup time an order counts as due. The status alone can't tell this: if the restaurant
 * never closes the order, it stays "ready for pickup" forever.
 */
const HOURS_ON_SHELF = 4;

/** True if the customer may be at the restaurant now to collect the order. */
export function isDueAroundNow(order: OrderRecord): boolean {
  const hoursAhead = (Date.parse(handOverTimeOf(order) || order.created || '') - Date.now()) / HOUR_MS;
  return !(hoursAhead > 1 || hoursAhead < -HOURS_ON_SHELF);
}

/**
 * True if the customer may already be at the restaurant, but can't check in yet, because the restaurant hasn't accepted
 * the order.
 */
export const canCheckInLater = (order: OrderRecord): boolean =>
  isBroughtOut(order) && stageOf(order) === 'inProgress' && !canCheckIn(order) && isDueAroundNow(order);
