import {
  type ConfigureStoreOptions,
  combineSlices,
  configureStore,
  type Middleware,
  type Reducer,
  type Store,
  type UnknownAction,
} from '@reduxjs/toolkit';
import { type PersistConfig, type Persistor, persistReducer, persistStore } from 'redux-persist';
import type { ThunkExtra } from '../api/client/call';
import type { CoreApi } from '../api/createCoreApi';
import { dropServerData } from './actions/configuration';
import type { Slices } from './createSlices';
import { initialState } from './initialState';
import type { SliceStates } from './RootState';
import { reuseEqualParts } from './reuseEqualParts';
import type { CombinedState, CoreDispatch, StoreState } from './StoreState';
import { loadingReducer } from './slices/loading';
import { loadsReducer, resetLoadsOnSignInOrOut } from './slices/loads';
import { withoutServerData } from './withoutServerData';

export type ReduxStoreOptions = {
  persistConfig: PersistConfig<CombinedState>;
  middlewares?: Middleware[];
  /** Called once, after the store was created. For middlewares that need the store. */
  runMiddlewares?: () => void;
  enhancers?: ConfigureStoreOptions['enhancers'];
};

/** `dispatch` also accepts thunks. */
export type CoreStore = Omit<Store<StoreState>, 'dispatch'> & { dispatch: CoreDispatch };

/** Also starts to restore the saved state. */
export function configureReduxStore({
  initState = initialState,
  middlewares = [],
  runMiddlewares,
  persistConfig,
  slices,
  api,
  enhancers,
}: ReduxStoreOptions & { initState?: SliceStates; slices: Slices; api: CoreApi['api'] }): {
  store: CoreStore;
  persistor: Persistor;
} {
  const combinedReducer = combineSlices(...Object.values(slices), api, {
    loading: loadingReducer,
    loads: loadsReducer,
  });
  const rootReducer: Reducer<CombinedState> = (state, action) =>
    state && dropServerData.match(action)
      ? withoutServerData(state)
      : reuseEqualParts(state, resetLoadsOnSignInOrOut(state, combinedReducer(state, action)));
  const extraArgument: ThunkExtra = { saveState: () => persistor.flush() };
  const store = configureStore({
    // redux-persist's types demand a preloaded state with all keys, but `initState` lacks some, such as `api`.
    reducer: persistReducer(persistConfig, rootReducer) as Reducer<StoreState, UnknownAction, SliceStates>,
    // These two development checks would read the whole state, including the menu, after every action.
    middleware: (standard) =>
      standard({ thunk: { extraArgument }, serializableCheck: false, immutableCheck: false }).concat(
        ...middlewares,
        api.middleware,
      ),
    preloadedState: initState,
    devTools: false,
    enhancers,
  });
  const persistor: Persistor = persistStore(store);
  runMiddlewares?.();
  return { store, persistor };
}

export { configureReduxStore as configureCoreStore };
