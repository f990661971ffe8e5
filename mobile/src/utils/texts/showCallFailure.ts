import { fieldAt, isAbortedOrSignedOut, mapToErrorMessage } from '@corvane/core';
import { EToastTypes, showToast, type ToastOptions } from '@corvane/ui-kit';

/**
 * Shows a toast about a failed request, usually with `text`. Without `text`, or if the sign-in couldn't be confirmed,
 * shows the error's own message. Shows nothing if the request was aborted or the session has ended.
 */
export function showCallFailure(error: unknown, text?: string, options?: ToastOptions): void {
  if (isAbortedOrSignedOut(error)) return;
  // If the customer's sign-in couldn't be confirmed, always show the error's own message, because it tells the customer
  // how to continue.
  const isSignInUnconfirmed = !!fieldAt(error, 'isSignInUnconfirmed');
  showToast((!isSignInUnconfirmed && text) || mapToErrorMessage(error), EToastTypes.ERROR, options);
}
