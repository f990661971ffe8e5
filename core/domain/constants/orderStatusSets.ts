import { CheckoutErrorCode, EPaymentErrorCode, PaymentErrorTypes, TALLY_EXCEPTION_CODE } from '../enums/errors';
import { EOrderStatuses } from '../enums/orders';

/** Creates a set whose `has` accepts any string from the back end, and also a missing one. */
const setOf = (...members: string[]): ReadonlySet<string | null | undefined> => new Set(members);

/** The statuses of orders that were picked up or delivered. */
export const orderFulfilledStatusSet = setOf(
  EOrderStatuses.FULFILLED,
  EOrderStatuses.DELIVERED,
  EOrderStatuses.ORDER_DELIVERED,
);

/** The statuses in which the customer can check in at the restaurant. */
export const checkInOrderStatusSet = setOf(
  EOrderStatuses.POS_SUBMITTED,
  EOrderStatuses.READY_FOR_PICKUP,
  EOrderStatuses.PREPARING_FOOD,
);

/** The statuses in which the customer can still cancel an order, if nothing else prevents it. */
export const cancellableOrderStatusSet = setOf(
  EOrderStatuses.CREATED,
  EOrderStatuses.PAID,
  EOrderStatuses.RELEASED,
  EOrderStatuses.POS_SUBMITTED,
  EOrderStatuses.PENDING_POS_SUBMIT,
);

/** The statuses of canceled orders, whether the customer, the back end or the delivery service has canceled them. */
export const orderCancelledStatusSet = setOf(
  EOrderStatuses.CANCELLED,
  EOrderStatuses.CANCELLED_BY_SYSTEM,
  EOrderStatuses.DELIVERY_CANCELLED,
  EOrderStatuses.DELIVERY_CANCELLED_BY_PROVIDER,
);

/** If the check after a submission finds one of these statuses, the order counts as not placed. */
export const orderDeclinedStatusSet = setOf(
  EOrderStatuses.VOID,
  EOrderStatuses.CANCELLED_BY_SYSTEM,
  EOrderStatuses.CANCELLED,
);

/**
 * An error is vague if its type and its code are both in these sets. It doesn't show whether the order was placed, so
 * the app must check the order's status.
 */
export const orderErrorSetsForVerifyingExistence = {
  errorTypeSet: setOf(PaymentErrorTypes.EXTERNAL, PaymentErrorTypes.INTERNAL),
  errorCodeSet: setOf(EPaymentErrorCode.GENERIC),
};

/**
 * The types and codes of errors with which the back end rejects an order. After most of them, the app needn't check
 * whether the order was placed: see `orderUncertaintyOf`.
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
