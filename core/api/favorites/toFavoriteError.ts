/*
 * Turns a failed call into a `FavoriteError`.
 */
import type { FavoriteError } from '../../domain/records/apiError';
import { textAt } from '../../rules/values/isRecord';
import type { CallError } from '../client/request';

/**
 * The codes come from the first entry of the inner `data` and the message from the outer one.
 * Missing texts get a fallback, so none of the three is undefined.
 */
export const toFavoriteError = ({ data, status }: CallError): FavoriteError => ({
  errorCode: textAt(data, 'data', '0', 'code') ?? 'GENERIC',
  errorReasonCode: textAt(data, 'data', '0', 'reasonCode') ?? '',
  defaultErrorMessage: textAt(data, 'message') ?? '',
  status,
});
