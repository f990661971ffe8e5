import { initCore } from '@corvane/core';
import { coreConfig } from './coreConfig';
import { appListeners } from './listeners/appListeners';
import { persistConfig } from './persistence/persistConfig';

/** The app's one store. Listeners and selectors never import it: it is built from them. */
export const {
  queryApi,
  slices,
  storeBundle: appStore,
} = initCore({ config: coreConfig, storeOptions: { persistConfig }, listeners: appListeners });
