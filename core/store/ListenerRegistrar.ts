import type { ListenerEffectAPI, TypedStartListening } from '@reduxjs/toolkit';
import type { CoreApi } from '../api/createCoreApi';
import type { CoreConfig } from '../CoreConfig';
import type { Slices } from './createSlices';
import type { CoreDispatch, StoreState } from './StoreState';

/** A function that adds one listener to the store. */
export type StartListening = TypedStartListening<StoreState, CoreDispatch>;

/** What the `effect` of a listener receives as its second argument: `dispatch`, `getState`, `delay`, … */
export type ListenerApi = ListenerEffectAPI<StoreState, CoreDispatch>;

/** A function that registers listeners. It is called once, when the store is created. */
export type ListenerRegistrar = (
  startListening: StartListening,
  config: CoreConfig,
  slices: Slices,
  queryApi: CoreApi,
) => void;
