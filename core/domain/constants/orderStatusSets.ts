import { CheckoutErrorCode, EPaymentErrorCode, PaymentErrorTypes, TALLY_EXCEPTION_CODE } from '../enums/errors';
import { EOrderStatuses } from '../enums/orders';

/** A set that may be asked about any text from the back end, or about none. */
const setOf = (...members: string[]): ReadonlySet<string | null | undefined> => new Set(members);

export const orderFulfilledStatusSet = setOf(
  EOrderStatuses.FULFILLED,
  EOrderStatuses.DELIVERED,
  EOrderStatuses.ORDER_DELIVERED,
);

export const checkInOrderStatusSet = setOf(
  EOrderStatuses.POS_SUBMITTED,
  EOrderStatuses.READY_FOR_PICKUP,
  EOrderStatuses.PREPARING_FOOD,
);

/** The customer may still cancel. */
export const cancellableOrderStatusSet = setOf(
  EOrderStatuses.CREATED,
  EOrderStatuses.PAID,
  EOrderStatuses.RELEASED,
  EOrderStatuses.POS_SUBMITTED,
  EOrderStatuses.PENDING_POS_SUBMIT,
);

export const orderCancelledStatusSet = setOf(
  EOrderStatuses.CANCELLED,
  EOrderStatuses.CANCELLED_BY_SYSTEM,
  EOrderStatuses.DELIVERY_CANCELLED,
  EOrderStatuses.DELIVERY_CANCELLED_BY_PROVIDER,
);

/** An order found in one of these statuses was not placed. */
export const orderDeclinedStatusSet = setOf(
  EOrderStatuses.VOID,
  EOrderStatuses.CANCELLED_BY_SYSTEM,
  EOrderStatuses.CANCELLED,
);

/** A submission that fails with such a type and such a code may have been placed all the same. */
export const orderErrorSetsForVerifyingExistence = {
  errorTypeSet: setOf(PaymentErrorTypes.EXTERNAL, PaymentErrorTypes.INTERNAL),
  errorCodeSet: setOf(EPaymentErrorCode.GENERIC),
};

/** The reasons that the back end gives for refusing an order. Any other may have come after the order was placed. */
export const orderRejectionSets = {
  typeSet: setOf(...Object.values(PaymentErrorTypes)),
  codeSet: setOf(
    ...Object.values(EPaymentErrorCode),
    PaymentErrorTypes.POS_FAILED,
    TALLY_EXCEPTION_CODE.PICKUP_TIME_VALIDATION_ERROR_CODE,
    CheckoutErrorCode.MAX_AMOUNT_ERROR_CODE,
  ),
};
