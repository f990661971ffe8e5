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

/** Every status that is neither fulfilled nor cancelled counts as in progress, an unknown one too. */
export function stageOf(order?: OrderWithStatus): OrderStage {
  if (orderFulfilledStatusSet.has(order?.orderStatus)) return 'fulfilled';
  return orderCancelledStatusSet.has(order?.orderStatus) ? 'cancelled' : 'inProgress';
}

/** Screens and actions name an order by its confirmation number. The record's `orderId` is the back end's own id. */
export const orderIdOf = (order: OrderRecord) => String(order.confirmationNumber ?? '');

/** An order without a type counts as a pickup. */
export const isDeliveryOrder = (order?: OrderRecord) =>
  order?.fulfillment?.fulfillmentType?.toUpperCase() === EOrderOption.DELIVERY;

/** A delivery that is "ready for pickup" waits for its driver. To the customer, it is still on its way. */
export const displayedStatusOf = (order: OrderRecord): EOrderStatuses | undefined =>
  isDeliveryOrder(order) && order.orderStatus === EOrderStatuses.READY_FOR_PICKUP
    ? EOrderStatuses.PREPARING_FOOD
    : order.orderStatus;

export const isAsapOrder = (order: OrderRecord) => order.pickupTimeType === EPickupTimeType.ASAP;

export const timeZoneOf = (order: OrderRecord) => order.storeData?.storeTimezone;

export const itemsQuantityOf = (order: OrderRecord) => sumOf(order.items, ({ quantity }) => quantity);

export const tipOf = (order: OrderRecord) => sumOf(Object.values(order.appliedTips ?? {}), (tip) => tip);

/** A drive-in brings the order to the stall, unless the customer has chosen another way. Elsewhere there is none. */
export const defaultPickupOptionOf = (store?: StoreInfo): EPickUpOptions | undefined =>
  store?.features?.hasStall ? EPickUpOptions.STALL : undefined;

/** An order with the plain pickup option, or with none, checks in at a stall. */
export function checkInPickupOptionOf(order?: OrderRecord): EPickUpOptions {
  const option = order?.fulfillment?.fulfillmentSubType;
  return option && Object.hasOwn(NOBIX_CHECKIN_EXCLUDING_PICKUP, option) ? option : EPickUpOptions.STALL;
}

/** Whether the customer is to check in on arrival. */
function isBroughtOut(order: OrderRecord): boolean {
  const option = checkInPickupOptionOf(order);
  const feature = hasPickupOptionMap[option];
  const isMissing = !!feature && order.storeData?.features?.[feature] === false;
  return !isDeliveryOrder(order) && !isMissing && pickupOptionsWithCheckIn.has(option);
}

export const canCheckIn = (order: OrderRecord): boolean =>
  isBroughtOut(order) && checkInOrderStatusSet.has(order.orderStatus);

const HOUR_MS = 60 * 60_000;

/** An order that the restaurant never closed stays "ready for pickup". Nobody collects it after so long. */
const HOURS_ON_SHELF = 4;

/** Whether the customer may be at the restaurant for it. */
export function isDueAroundNow(order: OrderRecord): boolean {
  const hoursAhead = (Date.parse(handOverTimeOf(order) || order.created || '') - Date.now()) / HOUR_MS;
  return !(hoursAhead > 1 || hoursAhead < -HOURS_ON_SHELF);
}

/** Until the restaurant has accepted the order, its customer can't check in, and may be waiting in the car. */
export const canCheckInLater = (order: OrderRecord): boolean =>
  isBroughtOut(order) && stageOf(order) === 'inProgress' && !canCheckIn(order) && isDueAroundNow(order);
