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
  /**
   * If true, requests wait until the test calls `callFirebaseResolver`, which provides the remote config. Only works
   * for the first store in a test file, because later stores reuse its remote config.
   */
  waitsForRemoteConfig?: boolean;
};

/**
 * Creates the core's real store, without the app's listeners. Its requests go to the sandbox, which the test must
 * start.
 */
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
    /** All actions that were dispatched so far, the oldest first. */
    actions,

    /**
     * Signs the customer in on the identity provider's page, which the sandbox simulates. `phone.signInForm` contains
     * what they type there.
     */
    signIn(email = 'alex@example.com') {
      phone.signInForm = { email, password: 'sandbox' };
      return store.dispatch(endpoints.getAuth.initiate(undefined)).unwrap();
    },

    /** Waits until no API call is running any more, including calls that other calls start. */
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
