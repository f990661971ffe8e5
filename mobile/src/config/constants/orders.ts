import { EOrderStatuses, EPickUpOptions } from '@corvane/core/domain';

/** Defined in the core. Exported here, too, so that `config/index.ts` contains them. @public */
export {
  cancellableOrderStatusSet,
  checkInOrderStatusSet,
  orderCancelledStatusSet,
  orderErrorSetsForVerifyingExistence,
  orderFulfilledStatusSet,
} from '@corvane/core/domain';

/**
 * How many entries a shortened list shows, such as the dishes of an order. In the list of orders, each press on "more"
 * adds this number of orders.
 */
export const ORDER_ITEMS_TO_SHOW = 3;
/** How many orders a request for the next page of the order history returns at most. */
export const ORDER_ITEMS_PAGE_SIZE = 21;
/**
 * How many orders the first request for the order history returns at most. This must be a multiple of
 * `ORDER_ITEMS_PAGE_SIZE`. Otherwise, the request for the next page would skip some orders.
 */
export const ORDER_ITEMS_INITIAL_COUNT = 105;

/** The keys of the texts that say why an order can no longer be cancelled, by order status. */
export const ORDER_CANCELLATION_TOAST_MAP: Partial<Record<string, string>> &
  Record<EOrderStatuses.PREPARING_FOOD, string> = {
  [EOrderStatuses.PREPARING_FOOD]: 'orders.orderDetails.orderCanNotBeCancelled.preparing',
  [EOrderStatuses.CANCELLED]: 'orders.orderDetails.orderCanNotBeCancelled.cancelled',
  [EOrderStatuses.CANCELLED_BY_SYSTEM]: 'orders.orderDetails.orderCanNotBeCancelled.cancelled',
  [EOrderStatuses.FULFILLED]: 'orders.orderDetails.orderCanNotBeCancelled.fulfilled',
};

/** Values for the analytics event when the customer cancels an order. */
export enum orderInteractionType {
  CANCEL_PICKUP_ORDER = 'Cancel Pickup Order',
  CANCEL_DELIVERY_ORDER = 'Cancel Delivery Order',
}

/** The fees with an info icon in the order's totals. A press on the icon explains the fee. */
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
 * All pickup options except for plain pickup. The check-in sends the order's own option if it is one of these, and
 * otherwise `STALL` (a parking space).
 */
export const NOBIX_CHECKIN_EXCLUDING_PICKUP = otherPickupOptions;

/** 1000 feet, in miles. Within this distance, the customer counts as being at the store when they check in. */
export const NOBIX_CHECKIN_DISTANCE = 1000 / 5280;

/**
 * The `fixedCacheKey` with which several components share the state of one check-in call. (Despite its name, it has
 * nothing to do with MFA.)
 */
export enum MFA_VALIDATION {
  POST_ORDER_MUTATION = 'postOrderCheckInMutation',
}
