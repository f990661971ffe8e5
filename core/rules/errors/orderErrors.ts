import { orderErrorSetsForVerifyingExistence, orderRejectionSets } from '../../domain/constants/orderStatusSets';
import { EPaymentErrorCode, PaymentErrorTypes } from '../../domain/enums/errors';
import { EOrderStatuses } from '../../domain/enums/orders';
import type { ApiError, ApiErrorStatus } from '../../domain/records/apiError';
import { fieldAt, textAt } from '../values/isRecord';
import { failureKind } from './failureKind';

/**
 * Statuses with which the back end rejects the sender of a request, for example because the session has ended. This
 * request has placed no order. But browsers and phones can send a request twice, and the first copy may have placed the
 * order.
 */
const SENDER_REJECTED: ApiErrorStatus[] = [401, 403];

const INTERNAL_ERROR = 500;
const BAD_GATEWAY = 502;
const GATEWAY_TIMEOUT = 504;

/** True if the back end has rejected the order because the same order was already placed. */
export const isDuplicateOrder = ({ data }: ApiError): boolean =>
  fieldAt(data, 'data') === EOrderStatuses.DUPLICATE_ORDER;

/**
 * Why an order may have been placed, although its submission failed.
 *
 * - `rejected`: The back end has rejected the request. But browsers and phones can send a request twice, and the first
 *   copy may have placed the order. If the back end doesn't know the order, it wasn't placed.
 * - `unclear`: The error doesn't show whether the order was placed. Even if the back end doesn't know the order yet,
 *   the request may still arrive.
 * - `duplicate`: The back end already has the order.
 */
export type OrderUncertainty = 'rejected' | 'unclear' | 'duplicate';

/**
 * True if the order was certainly not placed, so that the app needn't check it any more. Don't use `failureKind` for
 * this: the latest attempt may be `unsent` although an earlier one has placed the order.
 */
export const provesNotPlaced = (error: unknown): boolean => !!fieldAt(error, 'isNotPlaced');

/** Returns why the order may have been placed, or `undefined` if this submission has certainly placed no order. */
export function orderUncertaintyOf(error: ApiError): OrderUncertainty | undefined {
  const kind = failureKind(error);
  if (kind === 'unsent') return undefined;
  if (isDuplicateOrder(error)) return 'duplicate';
  // These statuses come from a gateway, which doesn't know what the back end has done. So ignore the code in the body.
  if (error.status === BAD_GATEWAY || error.status === GATEWAY_TIMEOUT) return 'unclear';

  const code = textAt(error.data, 'code') ?? EPaymentErrorCode.GENERIC;
  const type = textAt(error.data, 'type') ?? PaymentErrorTypes.INTERNAL;
  const { errorCodeSet, errorTypeSet } = orderErrorSetsForVerifyingExistence;
  const isVague = errorCodeSet.has(code) && errorTypeSet.has(type);
  const isKnownReason = orderRejectionSets.codeSet.has(code) && orderRejectionSets.typeSet.has(type);
  if (isKnownReason && !isVague) return undefined;
  if (SENDER_REJECTED.includes(error.status)) return 'rejected';
  // Even if the reason is unknown, the back end has rejected this request. But an error that may come from a gateway
  // proves nothing.
  const mayComeFromGateway = kind === 'unclear' && error.status !== INTERNAL_ERROR;
  return isVague || mayComeFromGateway ? 'unclear' : 'rejected';
}
