import { coreSelect, type RootState } from '@corvane/core';

/** Holds for the one action that brings the saved state back after a start. */
export const isFirstRestore = (_action: unknown, state: RootState, before: RootState) =>
  coreSelect.persist.rehydrated(state) && !coreSelect.persist.rehydrated(before);
