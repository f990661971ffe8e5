import { orderErrorSetsForVerifyingExistence, orderRejectionSets } from '../../domain/constants/orderStatusSets';
import { EPaymentErrorCode, PaymentErrorTypes } from '../../domain/enums/errors';
import { EOrderStatuses } from '../../domain/enums/orders';
import type { ApiError, ApiErrorStatus } from '../../domain/records/apiError';
import { fieldAt, textAt } from '../values/isRecord';
import { failureKind } from './failureKind';

/** These are about the sender, so that no copy of the order has got through. */
const REFUSED_SENDER: ApiErrorStatus[] = [401, 403];

const INTERNAL_ERROR = 500;
const BAD_GATEWAY = 502;
const GATEWAY_TIMEOUT = 504;

export const isDuplicateOrder = ({ data }: ApiError): boolean =>
  fieldAt(data, 'data') === EOrderStatuses.DUPLICATE_ORDER;

/**
 * Why a failed submission may have placed the order all the same.
 *
 * - `turnedDown`: An earlier copy of the request may have got through. Not if the back end does not know the order.
 * - `unclear`: The answer does not tell. If the back end does not know the order, it may still be on its way.
 * - `duplicate`: The back end has it.
 */
export type OrderUncertainty = 'rejected' | 'unclear' | 'duplicate';

/**
 * Whether a failed submission leaves no order open, so that nobody need ask for it. Its `failureKind` does not tell: a try
 * may be `unsent` while an earlier one has placed the order.
 */
export const provesNotPlaced = (error: unknown): boolean => !!fieldAt(error, 'isNotPlaced');

/** Nothing when it is certain that this submission has placed no order. */
export function orderUncertaintyOf(error: ApiError): OrderUncertainty | undefined {
  const failure = failureKind(error);
  if (failure === 'unsent') return undefined;
  if (isDuplicateOrder(error)) return 'duplicate';
  // A gateway that gave up waiting cannot know what the back end did, whatever its body says.
  if (error.status === BAD_GATEWAY || error.status === GATEWAY_TIMEOUT) return 'unclear';

  const code = textAt(error.data, 'code') ?? EPaymentErrorCode.GENERIC;
  const type = textAt(error.data, 'type') ?? PaymentErrorTypes.INTERNAL;
  const { errorCodeSet, errorTypeSet } = orderErrorSetsForVerifyingExistence;
  const isVague = errorCodeSet.has(code) && errorTypeSet.has(type);
  if (!isVague && orderRejectionSets.codeSet.has(code) && orderRejectionSets.typeSet.has(type)) return undefined;
  // Whoever gives a reason has dealt with the order, unless it may be a gateway that has given up on the back end.
  const isOfGateway = failure === 'unclear' && error.status !== INTERNAL_ERROR;
  const isRefused = !isVague && !isOfGateway;
  return isRefused || REFUSED_SENDER.includes(error.status) ? 'rejected' : 'unclear';
}
