import type { ThunkExtra } from '../api/client/call';

/**
 * Saves the persisted slices immediately. The automatic save comes later, and doesn't run while an Android phone is
 * locked.
 */
export const saveState =
  () =>
  async (_dispatch: unknown, _getState: unknown, extra?: unknown): Promise<void> => {
    await (extra as ThunkExtra | undefined)?.saveState();
  };
