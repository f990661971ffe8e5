import type { PersistState } from 'redux-persist';
import type { initialState } from './initialState';

export type SliceStates = typeof initialState;

/** The state that selectors read. `StoreState` also contains the cache of RTK Query. */
export type RootState = SliceStates & { _persist?: PersistState };
