/** `getNormalizedOrderStatus` converts the back end's spellings, such as "Ready for pickup", to these. */
export enum EOrderStatuses {
  RELEASED = 'RELEASED',
  CREATED = 'CREATED',
  PAID = 'PAID',
  POS_SUBMITTED = 'POS_SUBMITTED',
  ORDER_RECEIVED = 'ORDER_RECEIVED',
  PENDING_POS_SUBMIT = 'PENDING_POS_SUBMIT',
  PREPARING_FOOD = 'PREPARING_FOOD',
  READY_FOR_PICKUP = 'READY_FOR_PICKUP',
  HOLD_FOR_EOD = 'HOLD_FOR_EOD',
  FULFILLED = 'FULFILLED',
  CANCELLED = 'CANCELLED',
  CANCELLED_BY_SYSTEM = 'CANCELLED_BY_SYSTEM',
  VOID = 'VOID',
  DELIVERED = 'DELIVERED',
  ORDER_DELIVERED = 'ORDER_DELIVERED',
  DELIVERY_CANCELLED_BY_PROVIDER = 'DELIVERY_CANCELLED_BY_PROVIDER',
  DELIVERY_CANCELLED = 'DELIVERY_CANCELLED',
  /** Not a status, but the `data` of an error: the back end already has the submitted order. */
  DUPLICATE_ORDER = 'Duplicate order',
}

export enum EOrderOption {
  PICKUP = 'PICKUP',
  DELIVERY = 'DELIVERY',
}

export enum EPickupTimeType {
  ASAP = 'ASAP',
  FUTURE = 'FUTURE',
}

export enum EPickUpOptions {
  STALL = 'STALL',
  PATIO = 'PATIO',
  DRIVE_THROUGH = 'DRIVE_THROUGH',
  MOBILEEXPRESS = 'MOBILEEXPRESS',
  PICKUP = 'PICKUP',
  CARRY_OUT = 'CARRY_OUT',
}

/** Unused. The app uses `EOrderOption.DELIVERY`. */
export enum EDeliveryOptions {
  DELIVERY = 'DELIVERY',
}

/** Unused. The app uses `EPickupTimeType`. */
export enum EPickupType {
  ASAP = 'ASAP',
  SCHEDULE_FOR_LATER = 'SCHEDULE_FOR_LATER',
}

/** Codes of a rejected cancellation. Only `OMS0051` has a message of its own. */
export enum ECancelOrderDSResponseErrorCode {
  OMS0019 = 'OMS0019',
  C10001 = 'C10001',
  OMS0053 = 'OMS0053',
  /** The order can no longer be cancelled. */
  OMS0051 = 'OMS0051',
}

/** Guests, for example, see other instructions than members. */
export enum EInstructionType {
  GUEST = 'GUEST',
  AUTHENTICATED_DESKTOP = 'AUTHENTICATED_DESKTOP',
  AUTHENTICATED_MOBILE = 'AUTHENTICATED_MOBILE',
  AUTHENTICATED_CHECKED_IN = 'AUTHENTICATED_CHECKED_IN',
  AUTHENTICATED_LOCATION_NOT_SHARED = 'AUTHENTICATED_LOCATION_NOT_SHARED',
  ORDER_COMPLETED_DESKTOP = 'ORDER_COMPLETED_DESKTOP',
  ORDER_COMPLETED_MOBILE = 'ORDER_COMPLETED_MOBILE',
  DEFAULT = 'DEFAULT',
}

export enum ChannelId {
  PICKUP = 'PICKUP',
  UBER = 'UBER',
  WEBOA = 'WEBOA',
  MOBILE = 'MOBILE',
  // biome-ignore lint/suspicious/noDuplicateEnumValues: the back end books takeout under the mobile channel
  TAKEOUT = 'MOBILE',
}
