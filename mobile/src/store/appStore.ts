import { initCore } from '@corvane/core';
import { coreConfig } from './coreConfig';
import { appListeners } from './listeners/appListeners';
import { persistConfig } from './persistence/persistConfig';

/** Listeners and selectors must not import this file, because the store is created from them. */
export const {
  queryApi,
  slices,
  storeBundle: appStore,
} = initCore({ config: coreConfig, storeOptions: { persistConfig }, listeners: appListeners });
