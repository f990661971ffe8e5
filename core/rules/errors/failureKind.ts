import { fieldAt } from '../values/isRecord';

/**
 * What the failure of a call says of what it asked for.
 *
 * - `unsent`: The request never left the phone.
 * - `refused`: The back end has looked at it and said no.
 * - `turnedAway`: The call ended for another reason, such as the session or the number of calls. An earlier copy of the
 *   request may have got through, because browsers and phones repeat one whose connection broke.
 * - `unclear`: It may have been done all the same.
 */
export type FailureKind = 'unsent' | 'rejected' | 'blocked' | 'unclear';

/** With these the back end itself refuses a request. Any other may come from a gateway, or from a hotel's network. */
const REFUSALS: unknown[] = [400, 402, 404, 410, 422];

/** A gateway has given up waiting for the back end. */
const REQUEST_TIMEOUT = 408;

const isOfClient = (status: unknown) => typeof status === 'number' && status >= 400 && status < 500;

/** The one rule for every failed call. Whoever spends money must take `unclear` for "perhaps". */
export function failureKind(error: unknown): FailureKind {
  const status = fieldAt(error, 'status');
  if (fieldAt(error, 'isOutcomeUnknown')) return 'unclear';
  if (fieldAt(error, 'isUnsent')) return 'unsent';
  if (fieldAt(error, 'isNotPlaced') || REFUSALS.includes(status)) return 'rejected';
  // The app makes up a custom error by itself, when it stops a call or can't use the answer.
  const isTurnedAway = status === 'CUSTOM_ERROR' || (isOfClient(status) && status !== REQUEST_TIMEOUT);
  return isTurnedAway ? 'blocked' : 'unclear';
}

/** Whether the call was `refused` or `turnedAway`. */
export const isRejectedOrBlocked = (error: unknown): boolean => ['rejected', 'blocked'].includes(failureKind(error));

/** Whether a call has failed for want of an answer, as without a connection. */
export function failedWithoutResponse(error: unknown): boolean {
  const status = fieldAt(error, 'status');
  return status === 'FETCH_ERROR' || status === 'TIMEOUT_ERROR';
}
