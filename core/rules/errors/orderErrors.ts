import { orderErrorSetsForVerifyingExistence, orderRejectionSets } from '../../domain/constants/orderStatusSets';
import { EPaymentErrorCode, PaymentErrorTypes } from '../../domain/enums/errors';
import { EOrderStatuses } from '../../domain/enums/orders';
import type { ApiError, ApiErrorStatus } from '../../domain/records/apiError';
import { fieldAt, textAt } from '../values/isRecord';
import { failureKind } from './failureKind';

const NO_ACCESS_STATUSES: ApiErrorStatus[] = [401, 403];

const INTERNAL_ERROR = 500;
const BAD_GATEWAY = 502;
const GATEWAY_TIMEOUT = 504;

export const isDuplicateOrder = ({ data }: ApiError): boolean =>
  fieldAt(data, 'data') === EOrderStatuses.DUPLICATE_ORDER;

/**
 * Why an order may have been placed, although its submission failed:
 * - `rejected`: Phones and browsers can send a request twice, and the other copy may have succeeded.
 * - `unclear`: The request may have placed the order, or may still arrive.
 * - `duplicate`: The back end already has the order.
 */
export type OrderUncertainty = 'rejected' | 'unclear' | 'duplicate';

/** True if no attempt has placed the order. Don't use `failureKind`, which may describe only the last attempt. */
export const provesNotPlaced = (error: unknown): boolean => !!fieldAt(error, 'isNotPlaced');

/** Returns `undefined` if this attempt certainly placed no order. */
export function orderUncertaintyOf(error: ApiError): OrderUncertainty | undefined {
  const kind = failureKind(error);
  if (kind === 'unsent') return undefined;
  if (isDuplicateOrder(error)) return 'duplicate';
  // These statuses come from a gateway, which doesn't know what the back end has done. So ignore the body.
  if (error.status === BAD_GATEWAY || error.status === GATEWAY_TIMEOUT) return 'unclear';

  const code = textAt(error.data, 'code') ?? EPaymentErrorCode.GENERIC;
  const type = textAt(error.data, 'type') ?? PaymentErrorTypes.INTERNAL;
  const { errorCodeSet, errorTypeSet } = orderErrorSetsForVerifyingExistence;
  const hasVagueCode = errorCodeSet.has(code) && errorTypeSet.has(type);
  const isKnownReason = orderRejectionSets.codeSet.has(code) && orderRejectionSets.typeSet.has(type);
  if (isKnownReason && !hasVagueCode) return undefined;
  if (NO_ACCESS_STATUSES.includes(error.status)) return 'rejected';
  // The back end itself sends a 500, so trust its error code (`hasVagueCode`).
  const hasUnclearStatus = kind === 'unclear' && error.status !== INTERNAL_ERROR;
  return hasVagueCode || hasUnclearStatus ? 'unclear' : 'rejected';
}
