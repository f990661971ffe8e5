import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import type { PersistState } from 'redux-persist';
import type { CoreApi } from '../api/createCoreApi';
import type { SliceStates } from './RootState';

/** The state of all slices and the cache of RTK Query, without the status of redux-persist. */
export type CombinedState = SliceStates & { api: ReturnType<CoreApi['api']['reducer']> };

/** The complete state of the running store: the slices, the cache of RTK Query, and the status of redux-persist. */
export type StoreState = CombinedState & { _persist: PersistState };

export type CoreDispatch = ThunkDispatch<StoreState, unknown, UnknownAction>;
