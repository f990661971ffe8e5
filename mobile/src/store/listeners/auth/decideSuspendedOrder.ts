/** An order is "suspended" if the back end signed the customer out before the order was placed. */
type Situation = {
  isStillInBag: boolean;
  /** `same` if the suspended order's customer is signed in again, `other` if somebody else is. */
  signedInCustomer: 'same' | 'other' | 'none';
  /** True if the customer has chosen a time or a delivery address since the session ended. */
  hasNewChoices: boolean;
};

/**
 * What to do with choices such as the tip. `wait`: keep them, and ask the customer to sign in again. `reset`: drop
 * them, and tell the customer. `ignore`: drop them silently.
 */
export type SuspendedOrderOutcome = 'restore' | 'wait' | 'reset' | 'ignore';

/** Call this after the next sign-in attempt. */
export function decideSuspendedOrder({
  isStillInBag,
  signedInCustomer,
  hasNewChoices,
}: Situation): SuspendedOrderOutcome {
  if (!isStillInBag) return 'ignore';
  if (signedInCustomer === 'other' || hasNewChoices) return 'reset';
  return signedInCustomer === 'none' ? 'wait' : 'restore';
}
