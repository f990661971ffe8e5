/**
 * The situation after the next sign-in. An order is "suspended" if the back end ends the customer's session. Its dishes
 * then stay in the bag, but its choices, such as the time, the tip and the deal, are only kept in memory until the next
 * sign-in.
 */
type Situation = {
  /** True if the bag still contains the order's dishes. */
  isStillInBag: boolean;
  /** Who is signed in now, compared with the customer of the suspended order. */
  signedInCustomer: 'same' | 'other' | 'none';
  /**
   * True if the customer has chosen a time or a delivery since the session ended. In browsers, the app can still be
   * used while the sign-in page is open.
   */
  hasNewChoices: boolean;
};

/**
 * What happens to the customer's choices for a suspended order:
 *
 * - `restore`: they are put back.
 * - `wait`: they are kept, and the customer is asked to sign in again.
 * - `reset`: they are lost, and the customer is told so.
 * - `ignore`: nothing, because the order is gone. It may have been placed.
 */
export type SuspendedOrderOutcome = 'restore' | 'wait' | 'reset' | 'ignore';

/** Decides what happens to a suspended order. Called after the next sign-in has succeeded or failed. */
export function decideSuspendedOrder({
  isStillInBag,
  signedInCustomer,
  hasNewChoices,
}: Situation): SuspendedOrderOutcome {
  if (!isStillInBag) return 'ignore';
  if (signedInCustomer === 'other' || hasNewChoices) return 'reset';
  return signedInCustomer === 'none' ? 'wait' : 'restore';
}
