import { CheckoutErrorCode, EPaymentErrorCode, PaymentErrorTypes, TALLY_EXCEPTION_CODE } from '../enums/errors';
import { EOrderStatuses } from '../enums/orders';

/** `has` also accepts `null` and `undefined`, because an order's status can be missing. */
const setOf = (...members: string[]): ReadonlySet<string | null | undefined> => new Set(members);

/** Picked up or delivered. */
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

/** A cancellation has other conditions, too: for example, ASAP orders can't be cancelled. */
export const cancellableOrderStatusSet = setOf(
  EOrderStatuses.CREATED,
  EOrderStatuses.PAID,
  EOrderStatuses.RELEASED,
  EOrderStatuses.POS_SUBMITTED,
  EOrderStatuses.PENDING_POS_SUBMIT,
);

/** By the customer, the back end or the delivery service. */
export const orderCancelledStatusSet = setOf(
  EOrderStatuses.CANCELLED,
  EOrderStatuses.CANCELLED_BY_SYSTEM,
  EOrderStatuses.DELIVERY_CANCELLED,
  EOrderStatuses.DELIVERY_CANCELLED_BY_PROVIDER,
);

/** A pending order with one of these statuses wasn't placed, so the customer can order again. */
export const orderDeclinedStatusSet = setOf(
  EOrderStatuses.VOID,
  EOrderStatuses.CANCELLED_BY_SYSTEM,
  EOrderStatuses.CANCELLED,
);

/** After these vague errors, the app must check whether the order was placed. Type and code must both be listed. */
export const orderErrorSetsForVerifyingExistence = {
  errorTypeSet: setOf(PaymentErrorTypes.EXTERNAL, PaymentErrorTypes.INTERNAL),
  errorCodeSet: setOf(EPaymentErrorCode.GENERIC),
};

/** Errors that report a rejected order. First check for the vague errors above, which match these sets, too. */
export const orderRejectionSets = {
  typeSet: setOf(...Object.values(PaymentErrorTypes)),
  codeSet: setOf(
    ...Object.values(EPaymentErrorCode),
    PaymentErrorTypes.POS_FAILED,
    TALLY_EXCEPTION_CODE.PICKUP_TIME_VALIDATION_ERROR_CODE,
    CheckoutErrorCode.MAX_AMOUNT_ERROR_CODE,
  ),
};
