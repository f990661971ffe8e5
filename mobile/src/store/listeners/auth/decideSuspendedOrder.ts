/**
 * The situation after a sign-in attempt. An order is "suspended" if the back end signed the customer out before the
 * order was placed.
 */
type Situation = {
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
 * - `reset`: drop the choices, and inform the customer.
 * - `ignore`: drop the choices silently, for example because the customer has changed the restaurant.
 */
export type SuspendedOrderOutcome = 'restore' | 'wait' | 'reset' | 'ignore';

/**
 * Returns what to do with the customer's choices, such as the tip, after a sign-out has interrupted their order. Call
 * this after the next sign-in attempt.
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
