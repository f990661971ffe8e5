import { fileStorage } from '@corvane/platform';
import { phone } from '@corvane/platform/testing';
import { isAction, type Middleware, type UnknownAction } from '@reduxjs/toolkit';
import { callFirebaseResolver } from '../api/client/remoteConfigGate';
import type { CoreConfig } from '../CoreConfig';
import { initCore } from '../initCore';
import type { StoreOptions } from '../store/configureReduxStore';
import type { ListenerRegistrar } from '../store/ListenerRegistrar';
import { aCoreConfig } from './aCoreConfig';

type TestStoreOptions = {
  config?: Partial<CoreConfig>;
  listeners?: ListenerRegistrar[];
  /** Without it nothing is stored. */
  persistConfig?: Partial<StoreOptions['persistConfig']>;
  /** Leaves requests waiting until the test calls `callFirebaseResolver`. Once opened, the gate stays open. */
  isGateClosed?: boolean;
};

/** The real core without the app's listeners. Its requests go to the sandbox, which the test starts. */
export function createTestStore({ config, listeners = [], persistConfig, isGateClosed }: TestStoreOptions = {}) {
  const actions: UnknownAction[] = [];
  const recordActions: Middleware = () => (next) => (action) => {
    if (isAction(action)) actions.push(action);
    return next(action);
  };
  const { queryApi, slices, storeBundle } = initCore({
    config: aCoreConfig(config),
    listeners,
    storeOptions: {
      middlewares: [recordActions],
      persistConfig: { key: 'test', storage: fileStorage, whitelist: [], timeout: 0, ...persistConfig },
    },
  });
  if (!isGateClosed) callFirebaseResolver();

  const { store } = storeBundle;
  const { endpoints } = queryApi;

  return {
    ...storeBundle,
    queryApi,
    endpoints,
    slices,
    dispatch: store.dispatch,
    getState: store.getState,
    /** Everything dispatched so far, oldest first. */
    actions,

    /** Through the identity provider's page. */
    signIn(email = 'alex@example.com') {
      phone.signInForm = { email, password: 'sandbox' };
      return store.dispatch(endpoints.getAuth.initiate(undefined)).unwrap();
    },

    /** Waits until no call is running, those that answers start included. */
    async settled(): Promise<void> {
      const { getRunningQueriesThunk, getRunningMutationsThunk } = queryApi.api.util;
      for (;;) {
        await wait();
        const running = [...store.dispatch(getRunningQueriesThunk()), ...store.dispatch(getRunningMutationsThunk())];
        if (running.length === 0) return;
        await Promise.all(running);
      }
    },
  };
}

export type TestStore = ReturnType<typeof createTestStore>;
