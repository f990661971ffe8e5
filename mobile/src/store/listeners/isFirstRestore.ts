import { coreSelect, type RootState } from '@corvane/core';

/** True for the action that restores the saved state after the app has started (redux-persist). */
export const isFirstRestore = (_action: unknown, state: RootState, before: RootState) =>
  coreSelect.persist.rehydrated(state) && !coreSelect.persist.rehydrated(before);
