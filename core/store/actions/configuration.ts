import { createAction } from '@reduxjs/toolkit';

/** Makes the app load its settings from the back end, unless they are still fresh. */
export const refreshApplicationConfig = createAction<{ platform: 'android' | 'ios'; version: string }>(
  'applicationConfig/refresh',
);
/**
 * Loads the remote config from Firebase, which turns features of the app on and off. If the stored one is still recent,
 * the app uses that one.
 */
export const getFirebaseConfig = createAction('remoteConfig/getConfig');
/** Dispatched if an error occurs while the app loads the remote config. */
export const getFirebaseConfigFailure = createAction<unknown>('remoteConfig/getConfigFailure');

/**
 * Deletes the menu, the store lists and the content after a crash, because bad data may have caused it. The app then
 * loads them again.
 */
export const dropServerData = createAction('app/dropServerData');
