import { createCoreApi } from './api/createCoreApi';
import type { CoreConfig } from './CoreConfig';
import { configureReduxStore, type ReduxStoreOptions } from './store/configureReduxStore';
import { createAppListenerMiddleware } from './store/createAppListenerMiddleware';
import { createSlices } from './store/createSlices';
import type { ListenerRegistrar } from './store/ListenerRegistrar';

export type CoreOptions = {
  config: CoreConfig;
  storeOptions: ReduxStoreOptions;
  /** Registered together with the core's own listeners. */
  listeners: readonly ListenerRegistrar[];
};

/** The app calls this function once, when it starts. */
export function initCore({ config, storeOptions, listeners }: CoreOptions) {
  const queryApi = createCoreApi(config);
  const slices = createSlices(queryApi);
  const listenerMiddleware = createAppListenerMiddleware(config, slices, queryApi, listeners);
  const storeBundle = configureReduxStore({
    ...storeOptions,
    middlewares: [...(storeOptions.middlewares ?? []), listenerMiddleware.middleware],
    slices,
    api: queryApi.api,
  });
  return { queryApi, slices, storeBundle };
}
