import type { ThunkExtra } from '../api/client/call';

/** Saves immediately. On Android, the automatic save can wait until the customer opens the app again. */
export const saveState =
  () =>
  async (_dispatch: unknown, _getState: unknown, extra?: unknown): Promise<void> => {
    await (extra as ThunkExtra | undefined)?.saveState();
  };
