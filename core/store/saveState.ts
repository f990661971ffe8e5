import type { ThunkExtra } from '../api/client/call';

/**
 * Stores the present state on the phone, and ends when that is done. The usual save waits for a timer, which can take
 * seconds, and does not come at all while an Android phone is locked.
 */
export const saveState =
  () =>
  async (_dispatch: unknown, _getState: unknown, extra?: unknown): Promise<void> => {
    await (extra as ThunkExtra | undefined)?.saveState();
  };
