import { bagClearRemovedItemsReducer, type StoreOptions } from '@corvane/core';
import { migrate, SCHEMA_VERSION } from './migrations';
import { stateStorage } from './stateStorage';
import { expiresAfter, withInitialValues, withoutPaymentDetails, withoutSavedCards } from './transforms';

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

export const persistConfig: StoreOptions['persistConfig'] = {
  // A build with another key starts from an empty store.
  key: 'release_v3.1.0',
  storage: stateStorage,
  // The storage turns the sections into text by itself. redux-persist's types lack `deserialize`.
  ...{ serialize: false, deserialize: false },
  whitelist: [
    'userData',
    'storeData',
    'menu',
    'bag',
    'waitingPromoCode',
    'order',
    'payment',
    'rewards',
    'remoteConfig',
    'checkout',
    'app',
    'applicationConfig',
    'tierMemberModals',
    'communicationModals',
  ],
  // Each write holds up the screen, so what a press changes is written once its result shows: this long after it for
  // each section that has changed. `CoreProvider` writes at once when the app is left.
  throttle: 250,
  version: SCHEMA_VERSION,
  migrate,
  // Restoring runs them from last to first.
  transforms: [
    expiresAfter('menu', 15 * MINUTE),
    expiresAfter('storeData', DAY),
    expiresAfter('rewards', 7 * DAY),
    expiresAfter('remoteConfig', 2 * HOUR),
    expiresAfter('applicationConfig', 30 * MINUTE),
    bagClearRemovedItemsReducer(),
    withoutSavedCards,
    withoutPaymentDetails,
    withInitialValues,
  ],
  // By default a read that takes over five seconds is given up, and the empty store is then saved over the record.
  timeout: 0,
};
