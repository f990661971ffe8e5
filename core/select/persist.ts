import type { RootState } from '../store/RootState';

/** True once the saved state was restored, or if there was none. */
export const rehydrated = (state: RootState) => state._persist?.rehydrated ?? false;
