import { logAnalyticsEvent } from '../logAnalyticsEvent';
import { ERROR_CATEGORY, ERROR_DESCRIPTION } from '../vocabulary/errorValues';
import { ANALYTICS_EVENTS } from '../vocabulary/eventNames';

// Don't add the prefix "error_" of `logGenericError`, because the reports depend on these keys.
const LOCATION_ERROR = {
  category: ERROR_CATEGORY.UNAVAILABLE_ITEM_AT_LOCATION_ERROR,
  description: ERROR_DESCRIPTION.UNAVAILABLE_ITEM_AT_LOCATION,
};

/** Despite its name, reported if choosing another restaurant in checkout leaves the bag empty. */
export const logUnavailableItemAtLocationError = () => logAnalyticsEvent(ANALYTICS_EVENTS.ERRORS, LOCATION_ERROR);

/** For failed suggestions of a place search. The event's description doesn't fit this error. */
export const logLocationError = (error: unknown) =>
  logAnalyticsEvent(ANALYTICS_EVENTS.ERRORS, {
    ...LOCATION_ERROR,
    error_description_vendor: error instanceof Error ? error.message : JSON.stringify(error),
  });
