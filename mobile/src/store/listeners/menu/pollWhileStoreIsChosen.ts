import type { ListenerApi, RootState } from '@corvane/core';
import { waitUntilInForeground } from '@corvane/platform';
import { select } from '../../select/select';

/** What `dispatch` returns for an RTK Query request. `pollWhileStoreIsChosen` calls `unsubscribe` itself at the end. */
type Load = Promise<unknown> & { refetch: () => Promise<unknown>; unsubscribe: () => void };

/** Pauses after each response, and waits while the app is in the background. */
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
