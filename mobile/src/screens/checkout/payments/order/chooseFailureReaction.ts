import { type CallError, needsNewPrice, TALLY_EXCEPTION_CODE, textAt } from '@corvane/core';

type Situation = {
  /** True if the app doesn't know whether an order was placed, and keeps asking the back end. */
  hasPendingOrder: boolean;
  isCheckoutOpen: boolean;
};

export type FailureReaction =
  'offer to order as guest' | 'show toast' | 'ask for new time' | 'ask for new price' | 'open error page';

export function chooseFailureReaction(
  error: CallError | undefined,
  { hasPendingOrder, isCheckoutOpen }: Situation,
): FailureReaction {
  // If the pending order was placed after all, a customer who orders again as a guest could pay twice.
  if (error?.isSignInUnconfirmed && !hasPendingOrder) return 'offer to order as guest';
  if (!isCheckoutOpen) return 'show toast';
  if (textAt(error, 'data', 'code') === TALLY_EXCEPTION_CODE.PICKUP_TIME_VALIDATION_ERROR_CODE)
    return 'ask for new time';
  return needsNewPrice(error?.data) ? 'ask for new price' : 'open error page';
}
