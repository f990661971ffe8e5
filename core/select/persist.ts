import type { RootState } from '../store/RootState';

/** True after the saved state was restored. */
export const rehydrated = (state: RootState) => state._persist?.rehydrated ?? false;
