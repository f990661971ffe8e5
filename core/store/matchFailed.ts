type Rejection = { meta: { condition: boolean; aborted: boolean } };

/**
 * Matches a call that really failed. A query's own `matchRejected` also fires when the call
 * is merely skipped because the cache has its answer, or given up because nobody waits for it any more. A sign-out
 * gives up the customer's calls.
 */
export function matchFailed<Action extends Rejection>(endpoint: {
  matchRejected: (action: unknown) => action is Action;
}) {
  return (action: unknown): action is Action =>
    endpoint.matchRejected(action) && !action.meta.condition && !action.meta.aborted;
}
