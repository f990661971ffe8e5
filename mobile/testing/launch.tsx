import type { RootState } from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import { addListener, clearAllListeners, type UnknownAction } from '@reduxjs/toolkit';
import { render, renderHook } from '@testing-library/react-native';
import { Fragment, type JSXElementConstructor, type ReactElement, type ReactNode } from 'react';
import { loadAs } from '../../testing/loadAs';
import type { Brand } from '../../testing/setBuild';
import { pause } from './clock';

type Wrapper = JSXElementConstructor<{ children: ReactNode }>;

const PATIENCE_MS = 10_000;

const loadModules = () => ({
  core: jest.requireActual<typeof import('@corvane/core')>('@corvane/core'),
  app: jest.requireActual<typeof import('../src/store/index')>('../src/store'),
});

/** Doesn't render the app. In tests, call `relaunch`, which first ends the running app. */
export async function launch(brand: Brand, keys?: Record<string, string>) {
  const { core, app } = loadAs(brand, loadModules, keys);
  const { CoreProvider, queryApi, select, slices } = app;
  const { store, persistor } = app.appStore;
  const { dispatch, getState } = store;
  const { getRunningQueriesThunk, getRunningMutationsThunk, resetApiState } = queryApi.api.util;

  const actions: UnknownAction[] = [];
  dispatch(addListener({ predicate: () => true, effect: (action) => void actions.push(action) }));

  /** Resolves with the selector's value, once it is truthy. */
  async function until<Value>(selector: (state: RootState) => Value): Promise<NonNullable<Value>> {
    for (let waited = 0; waited < PATIENCE_MS; waited += 5) {
      const value = selector(getState());
      if (value) return value;
      await pause(5);
    }
    throw new Error(`Timed out while waiting for ${selector}`);
  }

  const running = () => [...dispatch(getRunningQueriesThunk()), ...dispatch(getRunningMutationsThunk())];

  const withStore =
    (Inner: Wrapper = Fragment): Wrapper =>
    ({ children }) => (
      <CoreProvider>
        <Inner>{children}</Inner>
      </CoreProvider>
    );

  await until(select.persist.rehydrated);

  return {
    /** If a test imports `@corvane/core` instead, it gets another copy, with its own state. */
    core,
    store,
    dispatch,
    getState,
    select,
    slices,
    queryApi,
    endpoints: queryApi.endpoints,
    /** Don't rely on the order: a listener's action can come before the action that triggered the listener. */
    actions,
    read: <Value,>(selector: (state: RootState) => Value) => selector(getState()),
    until,

    /** Waits until no request is pending, or until the phone suspends the app. */
    async settled(): Promise<void> {
      await pause();
      // `running` contains only RTK Query's requests, and not the one for the remote configuration, for example.
      while (!phone.isSuspended && (running().length > 0 || isResponsePending())) {
        await Promise.race([Promise.all(running()), phone.untilSuspended(true)]);
        await pause();
      }
    },

    render: (element: ReactElement, wrapper?: Wrapper) => render(element, { wrapper: withStore(wrapper) }),

    renderHook: <Result, Props>(
      useHook: (props: Props) => Result,
      options?: { initialProps?: Props; wrapper?: Wrapper },
    ) => renderHook(useHook, { ...options, wrapper: withStore(options?.wrapper) }),

    save: () => persistor.flush(),

    /** Saves the state, and ends this run's calls and polling. */
    async quit(): Promise<void> {
      await persistor.flush();
      persistor.pause();
      dispatch(clearAllListeners());
      for (const call of running()) call.abort();
      dispatch(resetApiState());
    },
  };
}

export type LaunchedApp = Awaited<ReturnType<typeof launch>>;
