import { createAction } from '@reduxjs/toolkit';

/** Loads the app's settings from the back end, unless they are still fresh. */
export const refreshApplicationConfig = createAction<{ platform: 'android' | 'ios'; version: string }>(
  'applicationConfig/refresh',
);
/** Loads the remote config (feature flags), unless the stored one is still recent. */
export const getFirebaseConfig = createAction('remoteConfig/getConfig');
/** Dispatched after an unexpected exception, but not if the load just fails. Nothing reacts to this action. */
export const getFirebaseConfigFailure = createAction<unknown>('remoteConfig/getConfigFailure');

/** Dispatched after a crash, because data such as the menu may have caused it. */
export const dropServerData = createAction('app/dropServerData');
