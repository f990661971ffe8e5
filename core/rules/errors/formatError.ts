import { CLIENT_ERROR, NETWORK_ERROR, SERVER_ERROR, TIMEOUT_ERROR } from '../../domain/constants/requests';
import { ECustomErrorMessage } from '../../domain/enums/errors';
import { ResponseError } from '../../domain/ResponseError';
import { fieldAt, isRecord, textAt } from '../values/isRecord';

/** Can contain details of a failed request, such as the HTTP status. */
export type FormattedError = Error & { status?: unknown; problem?: string; data?: unknown; error?: unknown };

const PROBLEM_BY_STATUS = new Map<unknown, string>([
  ['TIMEOUT_ERROR', TIMEOUT_ERROR],
  ['PARSING_ERROR', SERVER_ERROR],
  ['FETCH_ERROR', NETWORK_ERROR],
]);

export function formatError(error?: unknown): FormattedError {
  const { status, data } = isRecord(error) ? error : { status: undefined, data: undefined };
  const message = textAt(data, 'errorMessage') ?? textAt(error, 'error') ?? 'unknown error';

  // A `CUSTOM_ERROR` usually comes from the app itself, so it becomes an ordinary `Error` below.
  if (status && status !== 'CUSTOM_ERROR') {
    const httpStatus = typeof status === 'number' ? status : undefined;
    return new ResponseError(message, httpStatus, PROBLEM_BY_STATUS.get(status) ?? CLIENT_ERROR, data);
  }
  if (error instanceof Error) return error;
  return Object.assign(new Error(message), { status, data, error: fieldAt(error, 'error') });
}

export const mapToErrorMessage = (error?: unknown): string =>
  fieldAt(error, 'isSignInUnconfirmed')
    ? ECustomErrorMessage.SIGN_IN_UNCONFIRMED
    : textAt(error, 'data', 'message') || ECustomErrorMessage.GENERIC_CUSTOMER_ERROR_MESSAGE;

/** If the app can't know whether the request has succeeded, returns a message for the customer. */
export const unknownOutcomeMessage = (error?: unknown): string | undefined =>
  fieldAt(error, 'isOutcomeUnknown') ? mapToErrorMessage(error) : undefined;
