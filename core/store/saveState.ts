import type { ThunkExtra } from '../api/client/call';

/**
 * Saves the persisted slices immediately. The automatic save comes later. On Android, it can wait until the customer
 * opens the app again.
 */
export const saveState =
  () =>
  async (_dispatch: unknown, _getState: unknown, extra?: unknown): Promise<void> => {
    await (extra as ThunkExtra | undefined)?.saveState();
  };
