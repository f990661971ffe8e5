import { createAction } from '@reduxjs/toolkit';

export const refreshApplicationConfig = createAction<{ platform: 'android' | 'ios'; version: string }>(
  'applicationConfig/refresh',
);
export const getFirebaseConfig = createAction('remoteConfig/getConfig');
export const getFirebaseConfigFailure = createAction<unknown>('remoteConfig/getConfigFailure');

/** Forgets the menu, the store lists and the content, for a new start after a crash. */
export const dropServerData = createAction('app/dropServerData');
