import { fieldAt } from '../values/isRecord';

/**
 * Whether a failed call may still have changed something on the back end:
 * - `unsent`: No, but an earlier attempt may have succeeded.
 * - `rejected`: Almost certainly not.
 * - `blocked`: Probably not. For example, the session has ended.
 * - `unclear`: Perhaps. For example, the connection was lost.
 */
export type FailureKind = 'unsent' | 'rejected' | 'blocked' | 'unclear';

/** Other 4xx statuses may come from a proxy or a Wi-Fi login page. */
const REJECTION_STATUSES: unknown[] = [400, 402, 404, 410, 422];

/** After this timeout, the back end may still have processed the request. */
const REQUEST_TIMEOUT = 408;

const isClientError = (status: unknown) => typeof status === 'number' && status >= 400 && status < 500;

/** After `unclear`, a purchase may have succeeded, so don't tell the customer that it has failed. */
export function failureKind(error: unknown): FailureKind {
  const status = fieldAt(error, 'status');
  if (fieldAt(error, 'isOutcomeUnknown')) return 'unclear';
  if (fieldAt(error, 'isUnsent')) return 'unsent';
  // `isNotPlaced` means that the order certainly wasn't placed, even after a status such as 500.
  if (fieldAt(error, 'isNotPlaced') || REJECTION_STATUSES.includes(status)) return 'rejected';
  // A `CUSTOM_ERROR` usually means that the back end has changed nothing. For example, an order wasn't sent.
  const isBlocked = status === 'CUSTOM_ERROR' || (isClientError(status) && status !== REQUEST_TIMEOUT);
  return isBlocked ? 'blocked' : 'unclear';
}

/** True if the failed call has probably changed nothing on the back end. */
export const isRejectedOrBlocked = (error: unknown): boolean => ['rejected', 'blocked'].includes(failureKind(error));

/** True after a lost connection or a timeout, and if the app itself has stopped the call (`unsentError`). */
export function failedWithoutResponse(error: unknown): boolean {
  const status = fieldAt(error, 'status');
  return status === 'FETCH_ERROR' || status === 'TIMEOUT_ERROR';
}
