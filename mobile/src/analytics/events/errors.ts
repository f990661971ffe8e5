import { ignoreErrors, isRecord, textAt } from '@corvane/core';
import { logAnalyticsEvent } from '../logAnalyticsEvent';
import { ERROR_CATEGORY, ERROR_DESCRIPTION } from '../vocabulary/errorValues';
import { ANALYTICS_EVENTS } from '../vocabulary/eventNames';

/** Logs an error. `vendorText` is the message of the service in which the error has occurred. */
export const logGenericError = (category: string, description?: string, vendorText?: string) =>
  logAnalyticsEvent(ANALYTICS_EVENTS.ERRORS, {
    error_category: category,
    error_description: description,
    error_description_vendor: vendorText,
  });

export const logMenuItemUnavailableError = () =>
  logAnalyticsEvent(ANALYTICS_EVENTS.ERROR_MODAL, {
    category: ERROR_CATEGORY.MENU_ERROR_UNAVAILABLE_ITEM,
    description: ERROR_DESCRIPTION.UNAVAILABLE_ITEM_AT_LOCATION,
  });

/** Logs the error that the bag shows for a promo code. */
export const logBagPromoCodeInfoEvent: typeof logGenericError = (...texts) => logGenericError(...texts);

const errorLogger = (category: string) => (error?: unknown) => {
  const description = textAt(error, 'message') || textAt(error, 'error_description') || '';
  logGenericError(category, description, textAt(error, 'error') || description);
};

export const logSignInErrorEvent = errorLogger(ERROR_CATEGORY.SIGN_IN_ERROR);
export const logSignUpErrorEvent = errorLogger(ERROR_CATEGORY.SIGN_UP_ERROR);
export const logProfileErrorEvent = errorLogger(ERROR_CATEGORY.PROFILE_ERROR);
/** Logs that a check-in has failed. */
export const logLocationCheckInError = errorLogger(ERROR_CATEGORY.CHECK_IN_ERROR);

/**
 * Removes the request from a rejected call's action, because the request contains the customer's token. Tokens must
 * never be logged.
 */
const removeRequest = (error: unknown) =>
  isRecord(error) && 'meta' in error && 'type' in error ? (error.payload ?? error.error) : error;

/** Returns a function that logs a failed request about rewards. */
export const logRewardsError = (description: string) => (vendorError?: unknown) =>
  // `JSON.stringify` throws for some errors, such as circular ones.
  void ignoreErrors(() =>
    logGenericError(ERROR_CATEGORY.REWARDS_ERROR, description, JSON.stringify(removeRequest(vendorError))),
  );

export const logDisplayRewardCertificatesError = logRewardsError(ERROR_DESCRIPTION.DISPLAY_REWARD_CERTIFICATES);
export const logDisplayRewardError = logRewardsError(ERROR_DESCRIPTION.DISPLAY_REWARD);
export const logCancelRewardError = logRewardsError(ERROR_DESCRIPTION.CANCEL_REWARD);
export const logActivateRewardError = logRewardsError(ERROR_DESCRIPTION.ACTIVATE_REWARD);
export const logActivateOfferError = logRewardsError(ERROR_DESCRIPTION.ACTIVATE_OFFER);
