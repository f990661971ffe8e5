type Rejection = { meta: { condition: boolean; aborted: boolean } };
type Matcher = (action: unknown) => action is Rejection;

/** `matchRejected` also matches aborted calls, and calls that RTK Query has skipped. */
export const matchFailed = <Rejected extends Matcher>({ matchRejected }: { matchRejected: Rejected }) =>
  ((action) => matchRejected(action) && !action.meta.condition && !action.meta.aborted) as Rejected;
