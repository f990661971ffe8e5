type Situation = {
  /** Whether the order still lies there without what the sign-out took from it. */
  isLeftOver: boolean;
  /** Who has signed in since. A customer who has signed out again counts as another. */
  customer: 'the same' | 'another' | 'nobody';
  /** In a browser, the customer can go on beside the sign-in page. */
  hasChosenAnew: boolean;
};

/** What waits is offered again with the sign-in. There is nothing to tell of an order that has been placed, for example. */
export type SuspendedOrderOutcome = 'given back' | 'waits' | 'reset' | 'nothing to tell';

/** What becomes of an order whose customer's session has ended, once the sign-in that followed is over. */
export function decideSuspendedOrder({ isLeftOver, customer, hasChosenAnew }: Situation): SuspendedOrderOutcome {
  if (!isLeftOver) return 'nothing to tell';
  if (customer === 'another' || hasChosenAnew) return 'reset';
  return customer === 'nobody' ? 'waits' : 'given back';
}
