import type { ThunkExtra } from '../api/client/call';

/**
 * Saves the state on the phone at once, and resolves when this is done. The automatic save waits for a timer, which can
 * take seconds, and never fires while an Android phone is locked.
 */
export const saveState =
  () =>
  async (_dispatch: unknown, _getState: unknown, extra?: unknown): Promise<void> => {
    await (extra as ThunkExtra | undefined)?.saveState();
  };
