/**
 * The situation after a sign-in attempt. An order is "suspended" if the back end signed the customer out before the
 * order was placed.
 */
type Situation = {
  /**
   * True if the restaurant is the same, and the bag still contains a dish of the suspended order. If this order had no
   * dishes, only the restaurant counts.
   */
  isStillInBag: boolean;
  /** `same` if the suspended order's customer is signed in again, `other` if somebody else is, `none` if nobody is. */
  signedInCustomer: 'same' | 'other' | 'none';
  /** True if the customer has chosen a time or a delivery address since the session ended. */
  hasNewChoices: boolean;
};

/**
 * What to do with a customer's choices in checkout, such as the tip, after their session has ended:
 *
 * - `restore`: restore the choices.
 * - `wait`: keep the choices, and ask the customer to sign in again.
 * - `reset`: tell the customer that the choices are lost.
 * - `ignore`: forget the choices, because the bag no longer contains the suspended order's dishes.
 */
export type SuspendedOrderOutcome = 'restore' | 'wait' | 'reset' | 'ignore';

/**
 * Decides whether to restore the customer's earlier choices in checkout, such as the tip. Called after each attempt to
 * sign in again.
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
