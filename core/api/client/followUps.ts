import { isAbortedOrSignedOut } from '../../rules/errors/failureReasons';
import type { StoreAccess } from './call';

/** Creates an `onQueryStarted`. When `followUp` runs, the slices have already stored the result. */
export function afterSuccess<Arg, Result>(followUp: (result: Result, arg: Arg, store: StoreAccess) => unknown) {
  return (arg: Arg, lifecycle: StoreAccess & { queryFulfilled: PromiseLike<{ data: Result }> }): Promise<void> =>
    Promise.resolve(lifecycle.queryFulfilled).then(
      ({ data }) => void followUp(data, arg, lifecycle),
      // Ignore a failure here, because the caller and the slices get it from the call itself.
      () => undefined,
    );
}

/** For `invalidatesTags`: RTK Query then refetches the tag's data only after a success. */
export const invalidatesOnSuccess =
  <Tag>(tag: Tag) =>
  (_result: unknown, error: unknown): Tag[] =>
    error ? [] : [tag];

/** Creates an `onQueryStarted`. `followUp` doesn't run after an abort or a sign-out. */
export function afterFailure<Arg>(followUp: (error: unknown, arg: Arg, store: StoreAccess) => unknown) {
  return (arg: Arg, lifecycle: StoreAccess & { queryFulfilled: PromiseLike<unknown> }): Promise<void> =>
    Promise.resolve(lifecycle.queryFulfilled).then(
      () => undefined,
      ({ error }) => void (isAbortedOrSignedOut(error) || followUp(error, arg, lifecycle)),
    );
}
