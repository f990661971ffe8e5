/**
 * The statuses of an order. `getNormalizedOrderStatus` converts the back end's spellings, such as "Ready for pickup",
 * to these.
 */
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
  /**
   * Not an order's status. An error response contains this as `data` if the back end already has the submitted order.
   */
  DUPLICATE_ORDER = 'Duplicate order',
}

export enum EOrderOption {
  PICKUP = 'PICKUP',
  DELIVERY = 'DELIVERY',
}

/** Whether an order is for as soon as possible, or for a chosen time. */
export enum EPickupTimeType {
  ASAP = 'ASAP',
  FUTURE = 'FUTURE',
}

/** How the customer collects the order at the restaurant. `STALL` is a numbered parking space. */
export enum EPickUpOptions {
  STALL = 'STALL',
  PATIO = 'PATIO',
  DRIVE_THROUGH = 'DRIVE_THROUGH',
  MOBILEEXPRESS = 'MOBILEEXPRESS',
  PICKUP = 'PICKUP',
  CARRY_OUT = 'CARRY_OUT',
}

/** The value that marks an order as a delivery. Not used at present: the app uses `EOrderOption.DELIVERY`. */
export enum EDeliveryOptions {
  DELIVERY = 'DELIVERY',
}

/** Whether an order is for as soon as possible, or for later. Not used at present: the app uses `EPickupTimeType`. */
export enum EPickupType {
  ASAP = 'ASAP',
  SCHEDULE_FOR_LATER = 'SCHEDULE_FOR_LATER',
}

/**
 * The error codes for a cancellation that the back end has rejected. For all codes except `OMS0051`, the app shows a
 * general error message. The "DS" in the name is historical.
 */
export enum ECancelOrderDSResponseErrorCode {
  OMS0019 = 'OMS0019',
  C10001 = 'C10001',
  OMS0053 = 'OMS0053',
  /** The order can no longer be cancelled. */
  OMS0051 = 'OMS0051',
}

/**
 * The kinds of instructions that tell the customer how to get their order. For example, guests see other instructions
 * than members.
 */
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

/** The sales channels, as the back end names them. The "OA" in `WEBOA` stands for "order ahead". */
export enum ChannelId {
  PICKUP = 'PICKUP',
  UBER = 'UBER',
  WEBOA = 'WEBOA',
  MOBILE = 'MOBILE',
  // biome-ignore lint/suspicious/noDuplicateEnumValues: the back end books takeout under the mobile channel
  TAKEOUT = 'MOBILE',
}
