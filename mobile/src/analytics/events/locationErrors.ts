import { logAnalyticsEvent } from '../logAnalyticsEvent';
import { ERROR_CATEGORY, ERROR_DESCRIPTION } from '../vocabulary/errorValues';
import { ANALYTICS_EVENTS } from '../vocabulary/eventNames';

// Don't add the prefix "error_" to these parameters, although `logGenericError` uses it. The reports expect them
// without it.
const LOCATION_ERROR = {
  category: ERROR_CATEGORY.UNAVAILABLE_ITEM_AT_LOCATION_ERROR,
  description: ERROR_DESCRIPTION.UNAVAILABLE_ITEM_AT_LOCATION,
};

/** Logs that the new restaurant sells nothing of what is in the bag. */
export const logUnavailableItemAtLocationError = () => logAnalyticsEvent(ANALYTICS_EVENTS.ERRORS, LOCATION_ERROR);

/** Logs that the search for a place has failed. */
export const logLocationError = (error: unknown) =>
  logAnalyticsEvent(ANALYTICS_EVENTS.ERRORS, {
    ...LOCATION_ERROR,
    error_description_vendor: error instanceof Error ? error.message : JSON.stringify(error),
  });
