import { logAnalyticsEvent } from '../logAnalyticsEvent';
import { ERROR_CATEGORY, ERROR_DESCRIPTION } from '../vocabulary/errorValues';
import { ANALYTICS_EVENTS } from '../vocabulary/eventNames';

// The parameters `category` and `description` have no prefix "error_" here, unlike in the other error events.
const LOCATION_ERROR = {
  category: ERROR_CATEGORY.UNAVAILABLE_ITEM_AT_LOCATION_ERROR,
  description: ERROR_DESCRIPTION.UNAVAILABLE_ITEM_AT_LOCATION,
};

export const logUnavailableItemAtLocationError = () => logAnalyticsEvent(ANALYTICS_EVENTS.ERRORS, LOCATION_ERROR);

export const logLocationError = (error: unknown) =>
  logAnalyticsEvent(ANALYTICS_EVENTS.ERRORS, {
    ...LOCATION_ERROR,
    error_description_vendor: error instanceof Error ? error.message : JSON.stringify(error),
  });
