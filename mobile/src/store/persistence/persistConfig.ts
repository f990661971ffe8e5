import { bagClearRemovedItemsReducer, type ReduxStoreOptions } from '@corvane/core';
import { migrate, SCHEMA_VERSION } from './migrations';
import { stateStorage } from './stateStorage';
import { expiresAfter, withInitialValues, withoutPaymentDetails, withoutSavedCards } from './transforms';

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** The options of redux-persist: which slices are stored, where, and how they are restored. */
export const persistConfig: ReduxStoreOptions['persistConfig'] = {
  // If you change this key, customers lose their saved data, such as the bag.
  key: 'release_v3.1.0',
  storage: stateStorage,
  // Turn off redux-persist's conversion to JSON, because `stateStorage` converts the slices. The spread avoids a type
  // error for `deserialize`.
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
  // Save changed slices after a short delay. Saving at once would slow down the screen's response to a press.
  throttle: 250,
  version: SCHEMA_VERSION,
  migrate,
  // When the state is restored, the transforms run from last to first. So `withInitialValues` repairs each slice before
  // the other transforms read it.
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
  // Let redux-persist read the saved data without a time limit. By default, it stops after five seconds, and overwrites
  // the data.
  timeout: 0,
};
