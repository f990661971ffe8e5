import { CheckoutErrorCode, EPaymentErrorCode, PaymentErrorTypes, TALLY_EXCEPTION_CODE } from '../enums/errors';
import { EOrderStatuses } from '../enums/orders';

/** Creates a set. Its `has` also accepts `null` and `undefined`, because an order's status can be missing. */
const setOf = (...members: string[]): ReadonlySet<string | null | undefined> => new Set(members);

/** The statuses of orders that were picked up or delivered. */
export const orderFulfilledStatusSet = setOf(
  EOrderStatuses.FULFILLED,
  EOrderStatuses.DELIVERED,
  EOrderStatuses.ORDER_DELIVERED,
);

/** The statuses that allow a check-in, with which the customer tells the restaurant that they have arrived. */
export const checkInOrderStatusSet = setOf(
  EOrderStatuses.POS_SUBMITTED,
  EOrderStatuses.READY_FOR_PICKUP,
  EOrderStatuses.PREPARING_FOOD,
);

/**
 * The statuses in which the customer may cancel an order. The app also checks other conditions: for example, customers
 * can't cancel ASAP orders.
 */
export const cancellableOrderStatusSet = setOf(
  EOrderStatuses.CREATED,
  EOrderStatuses.PAID,
  EOrderStatuses.RELEASED,
  EOrderStatuses.POS_SUBMITTED,
  EOrderStatuses.PENDING_POS_SUBMIT,
);

/** The statuses of cancelled orders, whether the customer, the back end or the delivery service has cancelled them. */
export const orderCancelledStatusSet = setOf(
  EOrderStatuses.CANCELLED,
  EOrderStatuses.CANCELLED_BY_SYSTEM,
  EOrderStatuses.DELIVERY_CANCELLED,
  EOrderStatuses.DELIVERY_CANCELLED_BY_PROVIDER,
);

/** If a pending order has one of these statuses, the app treats it as not placed. The customer can then order again. */
export const orderDeclinedStatusSet = setOf(
  EOrderStatuses.VOID,
  EOrderStatuses.CANCELLED_BY_SYSTEM,
  EOrderStatuses.CANCELLED,
);

/**
 * Vague errors, after which the app must verify whether the order was placed. An error matches if both its type and its
 * code are listed.
 */
export const orderErrorSetsForVerifyingExistence = {
  errorTypeSet: setOf(PaymentErrorTypes.EXTERNAL, PaymentErrorTypes.INTERNAL),
  errorCodeSet: setOf(EPaymentErrorCode.GENERIC),
};

/**
 * If an error's type and code are both listed, the error reports a rejected order. But first check for the vague errors
 * above, because they match these sets, too.
 */
export const orderRejectionSets = {
  typeSet: setOf(...Object.values(PaymentErrorTypes)),
  codeSet: setOf(
    ...Object.values(EPaymentErrorCode),
    PaymentErrorTypes.POS_FAILED,
    TALLY_EXCEPTION_CODE.PICKUP_TIME_VALIDATION_ERROR_CODE,
    CheckoutErrorCode.MAX_AMOUNT_ERROR_CODE,
  ),
};
