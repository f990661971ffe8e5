type Rejection = { meta: { condition: boolean; aborted: boolean } };
type Matcher = (action: unknown) => action is Rejection;

/**
 * Matches a call that really failed. A query's own `matchRejected` also fires when the call
 * is merely skipped because the cache has its answer, or given up because nobody waits for it any more. A sign-out
 * gives up the customer's calls.
 */
export const matchFailed = <Rejected extends Matcher>({ matchRejected }: { matchRejected: Rejected }) =>
  ((action) => matchRejected(action) && !action.meta.condition && !action.meta.aborted) as Rejected;
