import { CLIENT_ERROR, NETWORK_ERROR, SERVER_ERROR, TIMEOUT_ERROR } from '../../domain/constants/requests';
import { ECustomErrorMessage } from '../../domain/enums/errors';
import { ResponseError } from '../../domain/ResponseError';
import { fieldAt, isRecord, textAt } from '../values/isRecord';

/** An `Error`. If a call has failed, it contains the details of the failure. */
export type FormattedError = Error & { status?: unknown; problem?: string; data?: unknown; error?: unknown };

const PROBLEM_BY_STATUS = new Map<unknown, string>([
  ['TIMEOUT_ERROR', TIMEOUT_ERROR],
  ['PARSING_ERROR', SERVER_ERROR],
  ['FETCH_ERROR', NETWORK_ERROR],
]);

/**
 * Converts any failure to an `Error`. If a request has failed, the result's `problem` says how, such as
 * `NETWORK_ERROR`. An exception, or an error that the app itself created (`CUSTOM_ERROR`), has no `problem`.
 */
export function formatError(error?: unknown): FormattedError {
  const { status, data } = isRecord(error) ? error : { status: undefined, data: undefined };
  const message = textAt(data, 'errorMessage') ?? textAt(error, 'error') ?? 'unknown error';

  if (status && status !== 'CUSTOM_ERROR') {
    const httpStatus = typeof status === 'number' ? status : undefined;
    return new ResponseError(message, httpStatus, PROBLEM_BY_STATUS.get(status) ?? CLIENT_ERROR, data);
  }
  if (error instanceof Error) return error;
  return Object.assign(new Error(message), { status, data, error: fieldAt(error, 'error') });
}

/**
 * Returns the message for the customer: the back end's own, or else a general one. If the app couldn't confirm the
 * customer's sign-in, the message says so.
 */
export const mapToErrorMessage = (error?: unknown): string =>
  fieldAt(error, 'isSignInUnconfirmed')
    ? ECustomErrorMessage.SIGN_IN_UNCONFIRMED
    : textAt(error, 'data', 'message') || ECustomErrorMessage.GENERIC_CUSTOMER_ERROR_MESSAGE;

/**
 * Returns the message for the customer if a purchase or another change may have been made, although the call failed.
 * After any other error, returns `undefined`, so that the caller can show its own message.
 */
export const unknownOutcomeMessage = (error?: unknown): string | undefined =>
  fieldAt(error, 'isOutcomeUnknown') ? mapToErrorMessage(error) : undefined;
