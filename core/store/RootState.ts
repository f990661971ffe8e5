import type { PersistState } from 'redux-persist';
import type { initialState } from './initialState';

/** The states of all slices, by the name of the slice. */
export type SliceStates = typeof initialState;

/**
 * The state that the selectors in `select` read. The running store's state also contains the cache of RTK Query: see
 * `StoreState`.
 */
export type RootState = SliceStates & { _persist?: PersistState };
