import type { RootState } from '../store/RootState';

/** True once redux-persist has tried to restore the saved state, even if this has failed. */
export const rehydrated = (state: RootState) => state._persist?.rehydrated ?? false;
