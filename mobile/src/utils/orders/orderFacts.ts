import {
  checkInOrderStatusSet,
  EOrderOption,
  EOrderStatuses,
  EPickUpOptions,
  EPickupTimeType,
  handOverTimeOf,
  hasPickupOptionMap,
  inZone,
  type OrderRecord,
  orderCancelledStatusSet,
  orderFulfilledStatusSet,
  type StoreInfo,
  sumOf,
} from '@corvane/core';
import { NOBIX_CHECKIN_EXCLUDING_PICKUP, pickupOptionsWithCheckIn } from '../../config/constants/orders';
import type { OrderWithStatus } from './currentOrders';

export type OrderStage = 'inProgress' | 'fulfilled' | 'cancelled';

/** `VOID`, `HOLD_FOR_EOD` and unknown statuses count as in progress. */
export function stageOf(order?: OrderWithStatus): OrderStage {
  if (orderFulfilledStatusSet.has(order?.orderStatus)) return 'fulfilled';
  return orderCancelledStatusSet.has(order?.orderStatus) ? 'cancelled' : 'inProgress';
}

/** The app uses the confirmation number as the order's id. */
export const orderIdOf = (order: OrderRecord) => String(order.confirmationNumber ?? '');

export const storeIdOf = ({ storeData, fulfillment }: Pick<OrderRecord, 'storeData' | 'fulfillment'>) =>
  storeData?.storeId || fulfillment?.storeLocation?.locationId;

/** An order without a type counts as a pickup. */
export const isDeliveryOrder = (order?: OrderRecord) =>
  order?.fulfillment?.fulfillmentType?.toUpperCase() === EOrderOption.DELIVERY;

/** For a delivery, "ready for pickup" is replaced, because it only concerns the driver. */
export const displayedStatusOf = (order: OrderRecord): EOrderStatuses | undefined =>
  isDeliveryOrder(order) && order.orderStatus === EOrderStatuses.READY_FOR_PICKUP
    ? EOrderStatuses.PREPARING_FOOD
    : order.orderStatus;

export const isAsapOrder = (order: OrderRecord) => order.pickupTimeType === EPickupTimeType.ASAP;

export const timeZoneOf = (order: OrderRecord) => order.storeData?.storeTimezone;

/** "2 x Fries" counts as two. */
export const itemsQuantityOf = (order: OrderRecord) => sumOf(order.items, ({ quantity }) => quantity);

export const tipOf = (order: OrderRecord) => sumOf(Object.values(order.appliedTips ?? {}), (tip) => tip);

export const defaultPickupOptionOf = (store?: StoreInfo): EPickUpOptions | undefined =>
  store?.features?.hasStall ? EPickUpOptions.STALL : undefined;

/** `STALL` if the order's pickup option is missing, unknown or `PICKUP`. */
export function checkInPickupOptionOf(order?: OrderRecord): EPickUpOptions {
  const option = order?.fulfillment?.fulfillmentSubType;
  return option && Object.hasOwn(NOBIX_CHECKIN_EXCLUDING_PICKUP, option) ? option : EPickUpOptions.STALL;
}

/** The restaurant brings the order to the customer, who has to check in on arrival. */
function isBroughtOut(order: OrderRecord): boolean {
  const option = checkInPickupOptionOf(order);
  const feature = hasPickupOptionMap[option];
  const isMissing = !!feature && order.storeData?.features?.[feature] === false;
  return !isDeliveryOrder(order) && !isMissing && pickupOptionsWithCheckIn.has(option);
}

/** Can also be true after the customer has checked in. */
export const canCheckIn = (order: OrderRecord): boolean =>
  isBroughtOut(order) && checkInOrderStatusSet.has(order.orderStatus);

const HOUR_MS = 60 * 60_000;

/** This many hours after its pickup time, an order counts as abandoned, whatever its status. */
const HOURS_ON_SHELF = 4;

/** Negative for a time in the past, and `NaN` for an unknown one. */
const hoursUntil = (time: string | undefined, order: OrderRecord): number =>
  (inZone(time ?? '', timeZoneOf(order)).toMillis() - Date.now()) / HOUR_MS;

const { PREPARING_FOOD, READY_FOR_PICKUP } = EOrderStatuses;

/** True until one hour before the pickup time, unless the kitchen has begun earlier. */
export function isForLater(order: OrderRecord): boolean {
  const isBegun = order.orderStatus === PREPARING_FOOD || order.orderStatus === READY_FOR_PICKUP;
  if (isBegun || isAsapOrder(order)) return false;
  const time = handOverTimeOf(order);
  // If the restaurant has postponed the order, the customer may already have come at the first time.
  return [time, order.firstPickupTime ?? time].every((planned) => hoursUntil(planned, order) > 1);
}

/** False for an abandoned order. */
export const isDueAroundNow = (order: OrderRecord): boolean =>
  !isForLater(order) && !(hoursUntil(handOverTimeOf(order) || order.created, order) < -HOURS_ON_SHELF);

/** True if a check-in will probably be possible once the restaurant has accepted the order. */
export const canCheckInLater = (order: OrderRecord): boolean =>
  isBroughtOut(order) && stageOf(order) === 'inProgress' && !canCheckIn(order) && isDueAroundNow(order);
