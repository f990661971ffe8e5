import { EOrderStatuses, EPickUpOptions } from '@corvane/core/domain';

/** How many orders, products or modifiers some lists show before the customer presses "more". */
export const ORDER_ITEMS_TO_SHOW = 3;
/** How many orders, not dishes, `loadMoreOrders` requests at once. */
export const ORDER_ITEMS_PAGE_SIZE = 21;
/**
 * How many orders (not dishes) the app requests when it loads or refreshes the order history. Use a multiple of
 * `ORDER_ITEMS_PAGE_SIZE`, because `loadMoreOrders` skips the rest of an incomplete page.
 */
export const ORDER_ITEMS_INITIAL_COUNT = 105;

/** Maps order statuses to text keys. Each text says why an order with this status can't be cancelled any more. */
export const ORDER_CANCELLATION_TOAST_MAP: Partial<Record<string, string>> &
  Record<EOrderStatuses.PREPARING_FOOD, string> = {
  [EOrderStatuses.PREPARING_FOOD]: 'orders.orderDetails.orderCanNotBeCancelled.preparing',
  [EOrderStatuses.CANCELLED]: 'orders.orderDetails.orderCanNotBeCancelled.cancelled',
  [EOrderStatuses.CANCELLED_BY_SYSTEM]: 'orders.orderDetails.orderCanNotBeCancelled.cancelled',
  [EOrderStatuses.FULFILLED]: 'orders.orderDetails.orderCanNotBeCancelled.fulfilled',
};

/** The values of the analytics parameter `order_interaction` when the customer has cancelled an order. */
export enum orderInteractionType {
  CANCEL_PICKUP_ORDER = 'Cancel Pickup Order',
  CANCEL_DELIVERY_ORDER = 'Cancel Delivery Order',
}

/** The fees that have an info icon in the totals of a Nobix delivery. A press on the icon explains the fee. */
export enum EFeesWithInfoIcon {
  SERVICE = 'SERVICE',
  DELIVERY = 'DELIVERY',
  RETAIL_DELIVERY = 'RETAIL_DELIVERY',
}

/** The pickup options for which the customer checks in on arrival, because the restaurant brings the order out. */
export const pickupOptionsWithCheckIn: ReadonlySet<string> = new Set([
  EPickUpOptions.STALL,
  EPickUpOptions.MOBILEEXPRESS,
]);

const { PICKUP: _pickup, ...otherPickupOptions } = EPickUpOptions;

/**
 * All pickup options except `PICKUP`. If an order's option isn't in this list, the check-in uses `STALL` (a parking
 * space) instead.
 */
export const NOBIX_CHECKIN_EXCLUDING_PICKUP = otherPickupOptions;

/** 1000 feet, in miles. Within this distance, the customer counts as being at the store when they check in. */
export const NOBIX_CHECKIN_DISTANCE = 1000 / 5280;

/**
 * Contains a cache key, and nothing about multi-factor authentication (MFA). With this `fixedCacheKey`, components
 * share the state of the check-in request.
 */
export enum MFA_VALIDATION {
  POST_ORDER_MUTATION = 'postOrderCheckInMutation',
}
