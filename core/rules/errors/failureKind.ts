import { fieldAt } from '../values/isRecord';

/**
 * What a failed call means for the change that it requested. Browsers and phones repeat a request by themselves if its
 * connection breaks. So even if the back end has refused a request, an earlier copy of it may have succeeded.
 *
 * - `unsent`: The request never left the phone, so nothing has changed.
 * - `rejected`: The back end has rejected the change, or the app has found out that the order wasn't placed.
 * - `blocked`: The call was refused in another way. For example, the session has ended.
 * - `unclear`: The error doesn't show whether the back end has made the change.
 */
export type FailureKind = 'unsent' | 'rejected' | 'blocked' | 'unclear';

/**
 * Statuses with which the back end itself rejects a request. Other 4xx statuses may come from a gateway, or from the
 * login page of a public Wi-Fi.
 */
const REJECTION_STATUSES: unknown[] = [400, 402, 404, 410, 422];

/**
 * The status of a gateway's response if a request has taken too long. The back end may still have processed the
 * request.
 */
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
  if (fieldAt(error, 'isNotPlaced') || REJECTION_STATUSES.includes(status)) return 'rejected';
  // The app itself creates a `CUSTOM_ERROR` if it stops a call or can't use the response.
  const isBlocked = status === 'CUSTOM_ERROR' || (isClientError(status) && status !== REQUEST_TIMEOUT);
  return isBlocked ? 'blocked' : 'unclear';
}

/** True if the call was refused, and not just lost, for example because the connection broke. */
export const isRejectedOrBlocked = (error: unknown): boolean => ['rejected', 'blocked'].includes(failureKind(error));

/** True if no response came, such as without a connection or after a timeout. */
export function failedWithoutResponse(error: unknown): boolean {
  const status = fieldAt(error, 'status');
  return status === 'FETCH_ERROR' || status === 'TIMEOUT_ERROR';
}
