import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import type { PersistState } from 'redux-persist';
import type { CoreApi } from '../api/createCoreApi';
import type { SliceStates } from './RootState';

/** Without the status of redux-persist. */
export type CombinedState = SliceStates & { api: ReturnType<CoreApi['api']['reducer']> };

/** The complete state of the running store. */
export type StoreState = CombinedState & { _persist: PersistState };

export type CoreDispatch = ThunkDispatch<StoreState, unknown, UnknownAction>;
