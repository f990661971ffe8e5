import { isGivenUp, mapToErrorMessage } from '@corvane/core';
import { EToastTypes, showToast, type ToastOptions } from '@corvane/ui-kit';

/** Tells the customer why a call has failed. A sign-out gives up their calls, and then nobody is left to tell. */
export function showCallFailure(error: unknown, text = mapToErrorMessage(error), options?: ToastOptions): void {
  if (!isGivenUp(error)) showToast(text, EToastTypes.ERROR, options);
}
