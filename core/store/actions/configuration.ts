import { createAction } from '@reduxjs/toolkit';

/** Makes the app load its settings from the back end, unless they are still fresh. */
export const refreshApplicationConfig = createAction<{ platform: 'android' | 'ios'; version: string }>(
  'applicationConfig/refresh',
);
/** Loads the remote config (feature flags), unless the stored one is still recent. */
export const getFirebaseConfig = createAction('remoteConfig/getConfig');
/** Dispatched if the remote config (feature flags) couldn't be loaded. At present, nothing reacts to this action. */
export const getFirebaseConfigFailure = createAction<unknown>('remoteConfig/getConfigFailure');

/**
 * Deletes the app's copy of data from the server, such as the menu. Dispatched after a crash, because this data may
 * have caused it.
 */
export const dropServerData = createAction('app/dropServerData');
