import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import type { PersistState } from 'redux-persist';
import type { CoreApi } from '../api/createCoreApi';
import type { SliceStates } from './RootState';

export type CombinedState = SliceStates & { api: ReturnType<CoreApi['api']['reducer']> };

/** The whole state of a running store: the sections, the request cache and the persistence marker. */
export type StoreState = CombinedState & { _persist: PersistState };

export type CoreDispatch = ThunkDispatch<StoreState, unknown, UnknownAction>;
