import { fieldAt } from '../values/isRecord';

/**
 * Tells whether a failed call may still have changed something on the back end.
 *
 * - `unsent`: The latest attempt was never sent, so it has changed nothing. An earlier attempt may have succeeded.
 * - `rejected`: Almost certainly not. The back end has rejected the request.
 * - `blocked`: Probably not. For example, the session has ended.
 * - `unclear`: Perhaps. For example, the connection was lost.
 */
export type FailureKind = 'unsent' | 'rejected' | 'blocked' | 'unclear';

/**
 * The HTTP statuses that count as `rejected`. Other 4xx statuses don't, because they may come from a proxy or a Wi-Fi
 * login page.
 */
const REJECTION_STATUSES: unknown[] = [400, 402, 404, 410, 422];

/** The HTTP status after a timeout on the server. The back end may still have processed the request. */
const REQUEST_TIMEOUT = 408;

const isClientError = (status: unknown) => typeof status === 'number' && status >= 400 && status < 500;

/**
 * Classifies a failed call. After `unclear`, a purchase may have succeeded, so don't tell the customer that it has
 * failed.
 */
export function failureKind(error: unknown): FailureKind {
  const status = fieldAt(error, 'status');
  if (fieldAt(error, 'isOutcomeUnknown')) return 'unclear';
  if (fieldAt(error, 'isUnsent')) return 'unsent';
  // `isNotPlaced` means that the order certainly wasn't placed. So the call counts as rejected, even with a status such
  // as 500.
  if (fieldAt(error, 'isNotPlaced') || REJECTION_STATUSES.includes(status)) return 'rejected';
  // Count `CUSTOM_ERROR` as `blocked`, because it usually means that the back end has changed nothing. For example, the
  // app throws this error instead of sending an order without a payment.
  const isBlocked = status === 'CUSTOM_ERROR' || (isClientError(status) && status !== REQUEST_TIMEOUT);
  return isBlocked ? 'blocked' : 'unclear';
}

/** True if `failureKind` is `rejected` or `blocked`: the failed call has probably changed nothing on the back end. */
export const isRejectedOrBlocked = (error: unknown): boolean => ['rejected', 'blocked'].includes(failureKind(error));

/**
 * True after a lost connection or a timeout. Also true if the app itself has created a `FETCH_ERROR`, as `unsentError`
 * does.
 */
export function failedWithoutResponse(error: unknown): boolean {
  const status = fieldAt(error, 'status');
  return status === 'FETCH_ERROR' || status === 'TIMEOUT_ERROR';
}
