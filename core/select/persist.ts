import type { RootState } from '../store/RootState';

/** True once redux-persist has tried to restore the saved state. The attempt may have failed or found nothing. */
export const rehydrated = (state: RootState) => state._persist?.rehydrated ?? false;
