import type { ListenerEffectAPI, TypedStartListening } from '@reduxjs/toolkit';
import type { CoreApi } from '../api/createCoreApi';
import type { CoreConfig } from '../CoreConfig';
import type { Slices } from './createSlices';
import type { CoreDispatch, StoreState } from './StoreState';

export type StartListening = TypedStartListening<StoreState, CoreDispatch>;

/** The second argument of a listener's `effect`, with `dispatch`, `getState` and more. */
export type ListenerApi = ListenerEffectAPI<StoreState, CoreDispatch>;

/** Called once, when the store is created. */
export type ListenerRegistrar = (
  startListening: StartListening,
  config: CoreConfig,
  slices: Slices,
  queryApi: CoreApi,
) => void;
