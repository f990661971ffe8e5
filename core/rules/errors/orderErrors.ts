import { orderErrorSetsForVerifyingExistence, orderRefusalSets } from '../../domain/constants/orderStatusSets';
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

export type OrderDoubt = {
  /**
   * Whether an order that the back end does not know has not been placed. When the submission's answer does not tell,
   * only time does.
   */
  isAbsenceFinal?: boolean;
};

/** Why a submission that failed so may have placed the order all the same. Nothing when it is known to be refused. */
export function doubtAfter(error: ApiError): OrderDoubt | undefined {
  const failure = failureKind(error);
  if (failure === 'unsent') return undefined;
  if (isDuplicateOrder(error)) return { isAbsenceFinal: false };
  // A gateway that gave up waiting cannot know what the back end did, whatever its body says.
  if (error.status === BAD_GATEWAY || error.status === GATEWAY_TIMEOUT) return {};

  const code = textAt(error.data, 'code') ?? EPaymentErrorCode.GENERIC;
  const type = textAt(error.data, 'type') ?? PaymentErrorTypes.INTERNAL;
  const { errorCodeSet, errorTypeSet } = orderErrorSetsForVerifyingExistence;
  const isVague = errorCodeSet.has(code) && errorTypeSet.has(type);
  if (!isVague && orderRefusalSets.codeSet.has(code) && orderRefusalSets.typeSet.has(type)) return undefined;
  // Whoever gives a reason has dealt with the order, unless it may be a gateway that has given up on the back end.
  const isOfGateway = failure === 'unclear' && error.status !== INTERNAL_ERROR;
  const isRefused = !isVague && !isOfGateway;
  return isRefused || REFUSED_SENDER.includes(error.status) ? { isAbsenceFinal: true } : {};
}
