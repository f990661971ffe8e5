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

/** The app's options for the Redux store, such as middlewares. Passed to `initCore`. */
export type ReduxStoreOptions = {
  persistConfig: PersistConfig<CombinedState>;
  middlewares?: Middleware[];
  /** Called once, after the store was created. Use it to start middlewares that need the store. */
  runMiddlewares?: () => void;
  enhancers?: ConfigureStoreOptions['enhancers'];
};

/** The Redux store. Its `dispatch` also accepts thunks. */
export type CoreStore = Omit<Store<StoreState>, 'dispatch'> & { dispatch: CoreDispatch };

/** Creates the store, and starts to restore the saved state. */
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
    // Cast the type, because redux-persist's types demand a preloaded state with all keys. `initState` lacks some, such
    // as `api`.
    reducer: persistReducer(persistConfig, rootReducer) as Reducer<StoreState, UnknownAction, SliceStates>,
    // Turn off two of Redux Toolkit's development checks. They would read the whole state, including the menu, after
    // every action.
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
