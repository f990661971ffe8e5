/*
 * Sends a change of the favorites through `sendOnce` and gives its failures a common form. The
 * caller supplies the request and may add error fields, while this function decides which
 * responses count as success.
 */
import type { FavoriteError } from '../../domain/records/apiError';
import { textAt } from '../../rules/values/isRecord';
import { type Call, CallFailure } from '../client/call';
import { type OneTimeOperation, sendOnce } from '../client/sendOnce';

/** If the back end rejects the change, the error contains the reason. */
export async function changeFavorites<ResponseBody extends { success?: boolean }>(
  call: Call,
  operation: Omit<OneTimeOperation<ResponseBody, ResponseBody>, 'resultOf'>,
  errorFields: Pick<FavoriteError, 'defaultLocationId'> = {},
): Promise<ResponseBody> {
  try {
    return await sendOnce<ResponseBody, ResponseBody>(call, {
      ...operation,
      // A response without a true `success` gives no result, even if the request itself went
      // through.
      resultOf: (response) => (response?.success ? response : undefined),
    });
  } catch (failure) {
    // Other exceptions have no `error` to read the codes from, so they pass through unchanged.
    if (!(failure instanceof CallFailure)) throw failure;
    const { data, status } = failure.error;
    throw new CallFailure({
      ...errorFields,
      errorCode: textAt(data, 'data', '0', 'code') ?? 'GENERIC',
      errorReasonCode: textAt(data, 'data', '0', 'reasonCode') ?? '',
      defaultErrorMessage: textAt(data, 'message') ?? '',
      status,
    });
  }
}
