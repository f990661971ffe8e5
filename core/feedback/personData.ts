import { feedback, marketingCloud } from '@corvane/platform';
import { APP_IDENTIFIER } from '../rules/device';
import { KETCH_OPTIONS, withConsent } from './consent';
import { ignoreErrors } from './ignoreErrors';

export const PERSON_DATA_KEYS = {
  CUSTOMER_ID: 'customer_id',
  DEVICE_LOCATION: 'deviceLocation',
  OA_AVAILABLE: 'oa_available',
  SELECTED_STORE: 'selected_store',
} as const;

/** Reported if no restaurant is selected. */
export const DEFAULT_STORE = '0000000';

export const apptentiveAddCustomPersonData = (key: string, value: string | number | boolean) =>
  withConsent(KETCH_OPTIONS.ANALYTICS, () => feedback.addPersonData(key, value));

/** Without a customer id, reports the random id of this app installation. */
export const apptentiveCustomerPersonData = (customerId = APP_IDENTIFIER) =>
  apptentiveAddCustomPersonData(PERSON_DATA_KEYS.CUSTOMER_ID, customerId);

export const apptentiveCustomerGeolocation = (positionJson = '') =>
  apptentiveAddCustomPersonData(PERSON_DATA_KEYS.DEVICE_LOCATION, positionJson);

export const apptentiveOAPersonData = (isOrderAheadAvailable = false) =>
  apptentiveAddCustomPersonData(PERSON_DATA_KEYS.OA_AVAILABLE, isOrderAheadAvailable);

export const apptentiveStorePersonData = (storeId?: string) =>
  apptentiveAddCustomPersonData(PERSON_DATA_KEYS.SELECTED_STORE, storeId || DEFAULT_STORE);

/** The id by which Salesforce knows the customer. By default, the random id of this app installation. */
export const sfmcSetContactKey = (contactKey = APP_IDENTIFIER) =>
  ignoreErrors(() => marketingCloud.setContactKey(contactKey));
