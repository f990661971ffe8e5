import { feedback, marketingCloud } from '@corvane/platform';
import { KETCH_OPTIONS, withConsent } from './consent';
import { quietly } from './quietly';

export const PERSON_DATA_KEYS = {
  CUSTOMER_ID: 'customer_id',
  DEVICE_LOCATION: 'deviceLocation',
  OA_AVAILABLE: 'oa_available',
  SELECTED_STORE: 'selected_store',
} as const;

export const DEFAULT_STORE = '0000000';
const UNKNOWN_CUSTOMER = 'unknown';

export const apptentiveAddCustomPersonData = (key: string, value: string | number | boolean) =>
  withConsent(KETCH_OPTIONS.ANALYTICS, () => feedback.addPersonData(key, value));

export const apptentiveCustomerPersonData = (customerId = UNKNOWN_CUSTOMER) =>
  apptentiveAddCustomPersonData(PERSON_DATA_KEYS.CUSTOMER_ID, customerId);

export const apptentiveCustomerGeolocation = (positionJson = '') =>
  apptentiveAddCustomPersonData(PERSON_DATA_KEYS.DEVICE_LOCATION, positionJson);

export const apptentiveOAPersonData = (isOrderAheadAvailable = false) =>
  apptentiveAddCustomPersonData(PERSON_DATA_KEYS.OA_AVAILABLE, isOrderAheadAvailable);

export const apptentiveStorePersonData = (storeId?: string) =>
  apptentiveAddCustomPersonData(PERSON_DATA_KEYS.SELECTED_STORE, storeId || DEFAULT_STORE);

export const sfmcSetContactKey = (contactKey = UNKNOWN_CUSTOMER) =>
  quietly(() => marketingCloud.setContactKey(contactKey));
