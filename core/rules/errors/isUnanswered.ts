import { fieldAt } from '../values/isRecord';

/** Whether a call has failed for want of an answer, as without a connection. */
export function isUnanswered(error: unknown): boolean {
  const status = fieldAt(error, 'status');
  return status === 'FETCH_ERROR' || status === 'TIMEOUT_ERROR';
}
