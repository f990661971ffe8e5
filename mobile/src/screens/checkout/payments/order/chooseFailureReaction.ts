import { type CallError, isPriceOutdated, TALLY_EXCEPTION_CODE, textAt } from '@corvane/core';

type Situation = {
  /** True if an order is pending: the app doesn't know whether it was placed, and keeps asking the back end. */
  hasPendingOrder: boolean;
  /** False if the customer has left checkout during the payment. */
  isCheckoutOpen: boolean;
};

/**
 * A reaction to an order that has failed, or whose outcome is unknown. "show toast" is for a customer who has left
 * checkout and is looking at something else.
 */
export type FailureReaction =
  'offer to order as guest' | 'show toast' | 'ask for new time' | 'ask for new price' | 'open error page';

/** Decides what the app does if the order has failed, or if its outcome is unknown. */
export function chooseFailureReaction(
  error: CallError | undefined,
  { hasPendingOrder, isCheckoutOpen }: Situation,
): FailureReaction {
  // Don't offer to order again as a guest while an order is pending. The pending order may have been placed, and the
  // customer would pay twice.
  if (error?.isSignInUnconfirmed && !hasPendingOrder) return 'offer to order as guest';
  if (!isCheckoutOpen) return 'show toast';
  if (textAt(error, 'data', 'code') === TALLY_EXCEPTION_CODE.PICKUP_TIME_VALIDATION_ERROR_CODE)
    return 'ask for new time';
  return isPriceOutdated(error?.data) ? 'ask for new price' : 'open error page';
}
