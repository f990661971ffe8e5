import type { ListenerApi, RootState } from '@corvane/core';
import { waitUntilInForeground } from '@corvane/platform';
import { select } from '../../select/select';

/** What a query's `dispatch` gives: the answer to come, and a subscription that keeps the query's cache entry. */
type Load = Promise<unknown> & { refetch: () => Promise<unknown>; unsubscribe: () => void };

/** Repeats a restaurant's load, with a pause after each answer, while the customer stays there and the app is open. */
export async function pollWhileStoreIsChosen(
  locationId: string,
  pauseMs: number,
  load: Load,
  { getState, pause, take }: ListenerApi,
): Promise<void> {
  const isLeft = (state: RootState) => select.user.storeId(state) !== locationId;
  try {
    await pause(load);
    while (!(await take((_action, state) => isLeft(state), { timeout: pauseMs, checkCurrent: true }))) {
      await pause(waitUntilInForeground());
      if (!isLeft(getState())) await pause(load.refetch());
    }
  } finally {
    load.unsubscribe();
  }
}
