import { type CallError, isPriceOutdated, TALLY_EXCEPTION_CODE, textAt } from '@corvane/core';

type Situation = {
  /** Whether the app goes on asking what has become of the order. */
  hasPendingOrder: boolean;
  /** The customer may have left checkout during the payment. */
  isCheckoutOpen: boolean;
};

/** `show toast` is all that can be done for somebody who looks at something else. */
export type FailureReaction =
  'offer to order as guest' | 'show toast' | 'ask for new time' | 'ask for new price' | 'open error page';

/** What the customer gets to see after a payment without an order. */
export function chooseFailureReaction(
  error: CallError | undefined,
  { hasPendingOrder, isCheckoutOpen }: Situation,
): FailureReaction {
  // Who orders again as a guest could pay for an order twice that may have been placed.
  if (error?.isSignInUnconfirmed && !hasPendingOrder) return 'offer to order as guest';
  if (!isCheckoutOpen) return 'show toast';
  if (textAt(error, 'data', 'code') === TALLY_EXCEPTION_CODE.PICKUP_TIME_VALIDATION_ERROR_CODE)
    return 'ask for new time';
  return isPriceOutdated(error?.data) ? 'ask for new price' : 'open error page';
}
