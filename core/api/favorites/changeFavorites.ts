import type { FavoriteError } from '../../domain/records/apiError';
import { textAt } from '../../rules/values/isRecord';
import { type Call, CallFailure } from '../client/call';
import { type OneTimeOperation, sendOnce } from '../client/sendOnce';

/** Adds a favourite or removes one. A failure carries the back end's reason. */
export async function changeFavorites<Answer extends { success?: boolean }>(
  call: Call,
  deed: Omit<OneTimeOperation<Answer, Answer>, 'resultOf'>,
  about: Pick<FavoriteError, 'defaultLocationId'> = {},
): Promise<Answer> {
  try {
    return await sendOnce<Answer, Answer>(call, {
      ...deed,
      resultOf: (answer) => (answer?.success ? answer : undefined),
    });
  } catch (failure) {
    if (!(failure instanceof CallFailure)) throw failure;
    const { data, status } = failure.error;
    throw new CallFailure({
      ...about,
      errorCode: textAt(data, 'data', '0', 'code') ?? 'GENERIC',
      errorReasonCode: textAt(data, 'data', '0', 'reasonCode') ?? '',
      defaultErrorMessage: textAt(data, 'message') ?? '',
      status,
    });
  }
}
