type Rejection = { meta: { condition: boolean; aborted: boolean } };
type Matcher = (action: unknown) => action is Rejection;

/**
 * Matches calls that have really failed. `matchRejected` also matches calls that were aborted, such as by a sign-out,
 * and calls that RTK Query has skipped, because an equal call is cached or in flight.
 */
export const matchFailed = <Rejected extends Matcher>({ matchRejected }: { matchRejected: Rejected }) =>
  ((action) => matchRejected(action) && !action.meta.condition && !action.meta.aborted) as Rejected;
