import { fieldAt, isAbortedOrSignedOut, mapToErrorMessage } from '@corvane/core';
import { EToastTypes, showToast, type ToastOptions } from '@corvane/ui-kit';

/** Tells the customer why a call has failed, unless their session has ended. */
export function showCallFailure(error: unknown, text?: string, options?: ToastOptions): void {
  if (isAbortedOrSignedOut(error)) return;
  // Whatever they tried, only this sentence tells them how to go on.
  const isSignInUnconfirmed = !!fieldAt(error, 'isSignInUnconfirmed');
  showToast((!isSignInUnconfirmed && text) || mapToErrorMessage(error), EToastTypes.ERROR, options);
}
