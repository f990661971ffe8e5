import { fileStorage } from '@corvane/platform';
import { phone } from '@corvane/platform/testing';
import { isAction, type Middleware, type UnknownAction } from '@reduxjs/toolkit';
import { callFirebaseResolver } from '../api/client/remoteConfigGate';
import type { CoreConfig } from '../CoreConfig';
import { initCore } from '../initCore';
import type { ReduxStoreOptions } from '../store/configureReduxStore';
import type { ListenerRegistrar } from '../store/ListenerRegistrar';
import { aCoreConfig } from './aCoreConfig';

type TestStoreOptions = {
  config?: Partial<CoreConfig>;
  listeners?: ListenerRegistrar[];
  /** By default, nothing is persisted. */
  persistConfig?: Partial<ReduxStoreOptions['persistConfig']>;
  /** If true, requests wait for `callFirebaseResolver`. Only works for the first store in a test file. */
  waitsForRemoteConfig?: boolean;
};

/** Without the app's listeners. Requests go to the sandbox, which the test must start. */
export function createTestStore({
  config,
  listeners = [],
  persistConfig,
  waitsForRemoteConfig,
}: TestStoreOptions = {}) {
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
  if (!waitsForRemoteConfig) callFirebaseResolver();

  const { store } = storeBundle;
  const { endpoints } = queryApi;

  return {
    ...storeBundle,
    queryApi,
    endpoints,
    slices,
    dispatch: store.dispatch,
    getState: store.getState,
    /** Oldest first. */
    actions,

    /** `phone.signInForm` contains what the customer types on the sign-in page. */
    signIn(email = 'alex@example.com') {
      phone.signInForm = { email, password: 'sandbox' };
      return store.dispatch(endpoints.getAuth.initiate(undefined)).unwrap();
    },

    /** Also waits for API calls that other calls start. */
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
