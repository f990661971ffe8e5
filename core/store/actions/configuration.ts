import { createAction } from '@reduxjs/toolkit';

export const refreshApplicationConfig = createAction<{ platform: 'android' | 'ios'; version: string }>(
  'applicationConfig/refresh',
);
/** Loads the remote config, which turns features of the app on and off. */
export const getFirebaseConfig = createAction('remoteConfig/getConfig');
/** Dispatched if the remote config couldn't be loaded. */
export const getFirebaseConfigFailure = createAction<unknown>('remoteConfig/getConfigFailure');

/** Deletes the menu, the store lists and the content, so that the app can load them again after a crash. */
export const dropServerData = createAction('app/dropServerData');
