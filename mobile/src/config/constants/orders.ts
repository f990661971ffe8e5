import { EOrderStatuses, EPickUpOptions } from '@corvane/core/domain';

/** Used only by tests, the gallery or an `index.ts`. @public */
export {
  cancellableOrderStatusSet,
  checkInOrderStatusSet,
  orderCancelledStatusSet,
  orderErrorSetsForVerifyingExistence,
  orderFulfilledStatusSet,
} from '@corvane/core/domain';

export const ORDER_ITEMS_TO_SHOW = 3;
export const ORDER_ITEMS_PAGE_SIZE = 21;
export const ORDER_ITEMS_INITIAL_COUNT = 105;

/** The text key that tells why an order in this status can no longer be cancelled. */
export const ORDER_CANCELLATION_TOAST_MAP: Partial<Record<string, string>> &
  Record<EOrderStatuses.PREPARING_FOOD, string> = {
  [EOrderStatuses.PREPARING_FOOD]: 'orders.orderDetails.orderCanNotBeCancelled.preparing',
  [EOrderStatuses.CANCELLED]: 'orders.orderDetails.orderCanNotBeCancelled.cancelled',
  [EOrderStatuses.CANCELLED_BY_SYSTEM]: 'orders.orderDetails.orderCanNotBeCancelled.cancelled',
  [EOrderStatuses.FULFILLED]: 'orders.orderDetails.orderCanNotBeCancelled.fulfilled',
};

export enum orderInteractionType {
  CANCEL_PICKUP_ORDER = 'Cancel Pickup Order',
  CANCEL_DELIVERY_ORDER = 'Cancel Delivery Order',
}

export enum EFeesWithInfoIcon {
  SERVICE = 'SERVICE',
  DELIVERY = 'DELIVERY',
  RETAIL_DELIVERY = 'RETAIL_DELIVERY',
}

export const pickupOptionsWithCheckIn: ReadonlySet<string> = new Set([
  EPickUpOptions.STALL,
  EPickUpOptions.MOBILEEXPRESS,
]);

const { PICKUP: _pickup, ...otherPickupOptions } = EPickUpOptions;

/** The pickup options of a check-in. Any other value counts as `STALL`. */
export const NOBIX_CHECKIN_EXCLUDING_PICKUP = otherPickupOptions;

/** 1000 feet, in miles. */
export const NOBIX_CHECKIN_DISTANCE = 1000 / 5280;

/** The `fixedCacheKey` of the check-in call. */
export enum MFA_VALIDATION {
  POST_ORDER_MUTATION = 'postOrderCheckInMutation',
}
