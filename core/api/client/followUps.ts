import { isAbortedOrSignedOut } from '../../rules/errors/failureReasons';
import type { StoreAccess } from './call';

/** An `onQueryStarted` that follows up once the sections have stored the result. */
export function afterSuccess<Arg, Result>(followUp: (result: Result, arg: Arg, store: StoreAccess) => unknown) {
  return (arg: Arg, lifecycle: StoreAccess & { queryFulfilled: PromiseLike<{ data: Result }> }): Promise<void> =>
    Promise.resolve(lifecycle.queryFulfilled).then(
      ({ data }) => void followUp(data, arg, lifecycle),
      // The caller and the sections are told of a failure by the call itself.
      () => undefined,
    );
}

/** An `invalidatesTags` that leaves the cache alone after a failure. */
export const invalidatesOnSuccess =
  <Tag>(tag: Tag) =>
  (_result: unknown, error: unknown): Tag[] =>
    error ? [] : [tag];

/** An `onQueryStarted` that follows up a failure. Of a call that was given up, nobody is left to hear. */
export function afterFailure<Arg>(followUp: (error: unknown, arg: Arg, store: StoreAccess) => unknown) {
  return (arg: Arg, lifecycle: StoreAccess & { queryFulfilled: PromiseLike<unknown> }): Promise<void> =>
    Promise.resolve(lifecycle.queryFulfilled).then(
      () => undefined,
      ({ error }) => void (isAbortedOrSignedOut(error) || followUp(error, arg, lifecycle)),
    );
}
