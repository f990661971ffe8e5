import { fieldAt, isAbortedOrSignedOut, mapToErrorMessage } from '@corvane/core';
import { EToastTypes, showToast, type ToastOptions } from '@corvane/ui-kit';

/** Without `text`, shows the error's own message. Shows nothing if the request was aborted or the session has ended. */
export function showCallFailure(error: unknown, text?: string, options?: ToastOptions): void {
  if (isAbortedOrSignedOut(error)) return;
  // Always show this error's own message, which tells the customer how to continue.
  const isSignInUnconfirmed = !!fieldAt(error, 'isSignInUnconfirmed');
  showToast((!isSignInUnconfirmed && text) || mapToErrorMessage(error), EToastTypes.ERROR, options);
}
