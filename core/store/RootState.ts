import type { PersistState } from 'redux-persist';
import type { initialState } from './initialState';

export type SliceStates = typeof initialState;

/** What selectors read. A running store's state also holds the request cache: see `StoreState`. */
export type RootState = SliceStates & { _persist?: PersistState };
