import { feedback, marketingCloud } from '@corvane/platform';
import { APP_IDENTIFIER } from '../rules/device';
import { KETCH_OPTIONS, withConsent } from './consent';
import { ignoreErrors } from './ignoreErrors';

/** The names under which the feedback service stores data about the customer. */
export const PERSON_DATA_KEYS = {
  CUSTOMER_ID: 'customer_id',
  DEVICE_LOCATION: 'deviceLocation',
  OA_AVAILABLE: 'oa_available',
  SELECTED_STORE: 'selected_store',
} as const;

/** The store id that the feedback service gets if no restaurant is selected. */
export const DEFAULT_STORE = '0000000';

/** Stores a value about the customer in the feedback service, if analytics is allowed. */
export const apptentiveAddCustomPersonData = (key: string, value: string | number | boolean) =>
  withConsent(KETCH_OPTIONS.ANALYTICS, () => feedback.addPersonData(key, value));

/**
 * Reports the customer's id, but no other personal data, to the feedback service. Without an id, reports the random id
 * of this app installation.
 */
export const apptentiveCustomerPersonData = (customerId = APP_IDENTIFIER) =>
  apptentiveAddCustomPersonData(PERSON_DATA_KEYS.CUSTOMER_ID, customerId);

/** Reports the customer's position to the feedback service, as JSON. */
export const apptentiveCustomerGeolocation = (positionJson = '') =>
  apptentiveAddCustomPersonData(PERSON_DATA_KEYS.DEVICE_LOCATION, positionJson);

/** Tells the feedback service whether the selected restaurant takes orders in the app ("order ahead", OA). */
export const apptentiveOAPersonData = (isOrderAheadAvailable = false) =>
  apptentiveAddCustomPersonData(PERSON_DATA_KEYS.OA_AVAILABLE, isOrderAheadAvailable);

/** Tells the feedback service which restaurant (store) is selected. */
export const apptentiveStorePersonData = (storeId?: string) =>
  apptentiveAddCustomPersonData(PERSON_DATA_KEYS.SELECTED_STORE, storeId || DEFAULT_STORE);

/**
 * Sets the id by which the marketing service, Salesforce Marketing Cloud (SFMC), knows the customer. The default is the
 * random id of this app installation.
 */
export const sfmcSetContactKey = (contactKey = APP_IDENTIFIER) =>
  ignoreErrors(() => marketingCloud.setContactKey(contactKey));
