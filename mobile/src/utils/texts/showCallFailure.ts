import { fieldAt, isAbortedOrSignedOut, mapToErrorMessage } from '@corvane/core';
import { EToastTypes, showToast, type ToastOptions } from '@corvane/ui-kit';

/**
 * Shows an error message after a failed call: `text`, or else the message for this error. Shows nothing if the call was
 * aborted or the customer's session has ended.
 */
export function showCallFailure(error: unknown, text?: string, options?: ToastOptions): void {
  if (isAbortedOrSignedOut(error)) return;
  // If the app couldn't confirm the customer's sign-in, always show the error's own message instead of `text`, because
  // it tells the customer how to continue.
  const isSignInUnconfirmed = !!fieldAt(error, 'isSignInUnconfirmed');
  showToast((!isSignInUnconfirmed && text) || mapToErrorMessage(error), EToastTypes.ERROR, options);
}
