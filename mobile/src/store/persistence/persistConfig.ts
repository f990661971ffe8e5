import { bagClearRemovedItemsReducer, type ReduxStoreOptions } from '@corvane/core';
import { migrate, SCHEMA_VERSION } from './migrations';
import { stateStorage } from './stateStorage';
import { expiresAfter, withInitialValues, withoutPaymentDetails, withoutSavedCards } from './transforms';

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

export const persistConfig: ReduxStoreOptions['persistConfig'] = {
  // If you change this key, customers lose their saved data, such as the bag.
  key: 'release_v3.1.0',
  storage: stateStorage,
  // `stateStorage` converts the slices to JSON itself. The spread avoids a type error for `deserialize`.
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
  // In milliseconds. Saving each change at once would slow down the screen's response to a press.
  throttle: 250,
  version: SCHEMA_VERSION,
  migrate,
  // After loading, transforms run from last to first, so `withInitialValues` repairs each slice for the others.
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
  // With a time limit, redux-persist could give up reading, and overwrite the saved data.
  timeout: 0,
};
