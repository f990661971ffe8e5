type Situation = {
  /**
   * True if the bag still contains dishes of the suspended order. The sign-out has only deleted the customer's choices.
   */
  isStillInBag: boolean;
  /** Who is signed in now, compared with the customer of the suspended order. */
  signedInCustomer: 'same' | 'other' | 'none';
  /** True if the order has new choices. In browsers, the customer can use the app while the sign-in page is open. */
  hasNewChoices: boolean;
};

/**
 * `restore`: put the choices back. `wait`: keep them, and offer the sign-in again. `reset`: tell the customer that the
 * choices are lost. `ignore`: the order is gone, for example because it was placed.
 */
export type SuspendedOrderOutcome = 'restore' | 'wait' | 'reset' | 'ignore';

/**
 * Decides what happens to a suspended order. This is what a customer had chosen for an order when the back end ended
 * their session. Called after the sign-in that followed has succeeded or failed.
 */
export function decideSuspendedOrder({
  isStillInBag,
  signedInCustomer,
  hasNewChoices,
}: Situation): SuspendedOrderOutcome {
  if (!isStillInBag) return 'ignore';
  if (signedInCustomer === 'other' || hasNewChoices) return 'reset';
  return signedInCustomer === 'none' ? 'wait' : 'restore';
}
