import { logAnalyticsEvent } from '../logAnalyticsEvent';
import { ERROR_CATEGORY, ERROR_DESCRIPTION } from '../vocabulary/errorValues';
import { ANALYTICS_EVENTS } from '../vocabulary/eventNames';

// The keys `category` and `description` lack the prefix "error_" that `logGenericError` uses. Don't add it, because the
// analytics reports depend on these keys.
const LOCATION_ERROR = {
  category: ERROR_CATEGORY.UNAVAILABLE_ITEM_AT_LOCATION_ERROR,
  description: ERROR_DESCRIPTION.UNAVAILABLE_ITEM_AT_LOCATION,
};

/**
 * Logs that the bag is empty after the customer has chosen another restaurant in checkout. Despite the name,
 * unavailable items don't cause this event, because they stay in the bag.
 */
export const logUnavailableItemAtLocationError = () => logAnalyticsEvent(ANALYTICS_EVENTS.ERRORS, LOCATION_ERROR);

/**
 * Logs that the suggestions for a place search couldn't be loaded. The event's description, "Item is not available at
 * this location", doesn't fit this error.
 */
export const logLocationError = (error: unknown) =>
  logAnalyticsEvent(ANALYTICS_EVENTS.ERRORS, {
    ...LOCATION_ERROR,
    error_description_vendor: error instanceof Error ? error.message : JSON.stringify(error),
  });
