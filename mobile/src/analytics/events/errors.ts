import { ignoreErrors, isRecord, textAt } from '@corvane/core';
import { logAnalyticsEvent } from '../logAnalyticsEvent';
import { ERROR_CATEGORY, ERROR_DESCRIPTION } from '../vocabulary/errorValues';
import { ANALYTICS_EVENTS } from '../vocabulary/eventNames';

/** Logs an error of any `ERROR_CATEGORY`. Pass details from the service that caused the error as `vendorText`. */
export const logGenericError = (category: string, description?: string, vendorText?: string) =>
  logAnalyticsEvent(ANALYTICS_EVENTS.ERRORS, {
    error_category: category,
    error_description: description,
    error_description_vendor: vendorText,
  });

/**
 * Logs that the bag contains a dish that isn't served at the order's time. The event's texts blame the location, but
 * the cause is the time.
 */
export const logMenuItemUnavailableError = () =>
  logAnalyticsEvent(ANALYTICS_EVENTS.ERROR_MODAL, {
    category: ERROR_CATEGORY.MENU_ERROR_UNAVAILABLE_ITEM,
    description: ERROR_DESCRIPTION.UNAVAILABLE_ITEM_AT_LOCATION,
  });

/** Logs the message that the bag shows if a promo code fails. Despite the name, this event counts as an error. */
export const logBagPromoCodeInfoEvent: typeof logGenericError = (...texts) => logGenericError(...texts);

const errorLogger = (category: string) => (error?: unknown) => {
  const description = textAt(error, 'message') || textAt(error, 'error_description') || '';
  logGenericError(category, description, textAt(error, 'error') || description);
};

export const logSignInErrorEvent = errorLogger(ERROR_CATEGORY.SIGN_IN_ERROR);
export const logSignUpErrorEvent = errorLogger(ERROR_CATEGORY.SIGN_UP_ERROR);
/** Logs an error in the customer's account, such as a card that couldn't be saved. */
export const logProfileErrorEvent = errorLogger(ERROR_CATEGORY.PROFILE_ERROR);
/** Logs an error while the customer checks in at the restaurant to pick up an order. */
export const logLocationCheckInError = errorLogger(ERROR_CATEGORY.CHECK_IN_ERROR);

/**
 * If `error` is a rejected Redux action, returns only its error. The action also describes the request, which may be
 * private.
 */
const removeRequest = (error: unknown) =>
  isRecord(error) && 'meta' in error && 'type' in error ? (error.payload ?? error.error) : error;

/** Returns a function that logs a failed request about rewards. `logRewardsError` itself logs nothing. */
export const logRewardsError = (description: string) => (vendorError?: unknown) =>
  // `JSON.stringify` throws for circular objects. Skip the event then, so that the caller continues.
  void ignoreErrors(() =>
    logGenericError(ERROR_CATEGORY.REWARDS_ERROR, description, JSON.stringify(removeRequest(vendorError))),
  );

/**
 * Logs that the catalog of certificates (rewards to buy with points) couldn't be loaded. For the customer's own
 * rewards, use `logDisplayRewardError`.
 */
export const logDisplayRewardCertificatesError = logRewardsError(ERROR_DESCRIPTION.DISPLAY_REWARD_CERTIFICATES);
/** Logs that the customer's own rewards couldn't be loaded. */
export const logDisplayRewardError = logRewardsError(ERROR_DESCRIPTION.DISPLAY_REWARD);
/** Logs that the customer couldn't return ("cancel") a reward to get the points back. */
export const logCancelRewardError = logRewardsError(ERROR_DESCRIPTION.CANCEL_REWARD);
/** Logs that the customer couldn't buy ("activate") a reward with points. */
export const logActivateRewardError = logRewardsError(ERROR_DESCRIPTION.ACTIVATE_REWARD);
/**
 * Logs that an offer couldn't be activated. At some brands, customers must activate certain offers before they can use
 * them.
 */
export const logActivateOfferError = logRewardsError(ERROR_DESCRIPTION.ACTIVATE_OFFER);
