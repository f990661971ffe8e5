import { type CallError, needsNewPrice, TALLY_EXCEPTION_CODE, textAt } from '@corvane/core';

type Situation = {
  /** True if an order is pending: the app doesn't know whether it was placed, and keeps asking the back end. */
  hasPendingOrder: boolean;
  /** False if the customer has left checkout during the payment. */
  isCheckoutOpen: boolean;
};

/** What the app does if the order has failed, or if its outcome is unknown. */
export type FailureReaction =
  'offer to order as guest' | 'show toast' | 'ask for new time' | 'ask for new price' | 'open error page';

export function chooseFailureReaction(
  error: CallError | undefined,
  { hasPendingOrder, isCheckoutOpen }: Situation,
): FailureReaction {
  // Don't offer to order as a guest while an order is pending. If that order was placed after all, the customer could
  // pay twice.
  if (error?.isSignInUnconfirmed && !hasPendingOrder) return 'offer to order as guest';
  if (!isCheckoutOpen) return 'show toast';
  if (textAt(error, 'data', 'code') === TALLY_EXCEPTION_CODE.PICKUP_TIME_VALIDATION_ERROR_CODE)
    return 'ask for new time';
  return needsNewPrice(error?.data) ? 'ask for new price' : 'open error page';
}
