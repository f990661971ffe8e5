import { EOrderStatuses, EPickUpOptions } from '@corvane/core/domain';

/** Some lists of products or modifiers also show only this many rows until the customer presses "more". */
export const ORDER_ITEMS_TO_SHOW = 3;
/** Orders, not dishes. */
export const ORDER_ITEMS_PAGE_SIZE = 21;
/** Use a multiple of `ORDER_ITEMS_PAGE_SIZE`, because `loadMoreOrders` skips the rest of an incomplete page. */
export const ORDER_ITEMS_INITIAL_COUNT = 105;

/** Text keys that say why an order with this status can't be cancelled. */
export const ORDER_CANCELLATION_TOAST_MAP: Partial<Record<string, string>> &
  Record<EOrderStatuses.PREPARING_FOOD, string> = {
  [EOrderStatuses.PREPARING_FOOD]: 'orders.orderDetails.orderCanNotBeCancelled.preparing',
  [EOrderStatuses.CANCELLED]: 'orders.orderDetails.orderCanNotBeCancelled.cancelled',
  [EOrderStatuses.CANCELLED_BY_SYSTEM]: 'orders.orderDetails.orderCanNotBeCancelled.cancelled',
  [EOrderStatuses.FULFILLED]: 'orders.orderDetails.orderCanNotBeCancelled.fulfilled',
};

/** For analytics, after the customer has cancelled an order. */
export enum orderInteractionType {
  CANCEL_PICKUP_ORDER = 'Cancel Pickup Order',
  CANCEL_DELIVERY_ORDER = 'Cancel Delivery Order',
}

/** Only in the totals of a Nobix delivery. */
export enum EFeesWithInfoIcon {
  SERVICE = 'SERVICE',
  DELIVERY = 'DELIVERY',
  RETAIL_DELIVERY = 'RETAIL_DELIVERY',
}

/** The customer checks in on arrival, because the restaurant brings the order out. */
export const pickupOptionsWithCheckIn: ReadonlySet<string> = new Set([
  EPickUpOptions.STALL,
  EPickUpOptions.MOBILEEXPRESS,
]);

const { PICKUP: _pickup, ...otherPickupOptions } = EPickUpOptions;

/** If an order's option isn't in this list, the check-in uses `STALL`. */
export const NOBIX_CHECKIN_EXCLUDING_PICKUP = otherPickupOptions;

/** 1000 feet, in miles. Within this distance, the customer counts as being at the store. */
export const NOBIX_CHECKIN_DISTANCE = 1000 / 5280;

/** Despite its name, the cache key of the check-in request. */
export enum MFA_VALIDATION {
  POST_ORDER_MUTATION = 'postOrderCheckInMutation',
}
