import type { RootState } from '../store/RootState';

/** Whether the saved state has been restored. */
export const rehydrated = (state: RootState) => state._persist?.rehydrated ?? false;
