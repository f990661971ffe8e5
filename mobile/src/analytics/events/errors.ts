import { ignoreErrors, isRecord, textAt } from '@corvane/core';
import { logAnalyticsEvent } from '../logAnalyticsEvent';
import { ERROR_CATEGORY, ERROR_DESCRIPTION } from '../vocabulary/errorValues';
import { ANALYTICS_EVENTS } from '../vocabulary/eventNames';

/** `category` is an `ERROR_CATEGORY`. `vendorText` has details from the service that caused the error. */
export const logGenericError = (category: string, description?: string, vendorText?: string) =>
  logAnalyticsEvent(ANALYTICS_EVENTS.ERRORS, {
    error_category: category,
    error_description: description,
    error_description_vendor: vendorText,
  });

/** The event's texts blame the location, but the dish isn't served at the order's time. */
export const logMenuItemUnavailableError = () =>
  logAnalyticsEvent(ANALYTICS_EVENTS.ERROR_MODAL, {
    category: ERROR_CATEGORY.MENU_ERROR_UNAVAILABLE_ITEM,
    description: ERROR_DESCRIPTION.UNAVAILABLE_ITEM_AT_LOCATION,
  });

/** Despite its name, this event counts as an error. */
export const logBagPromoCodeInfoEvent: typeof logGenericError = (...texts) => logGenericError(...texts);

const errorLogger = (category: string) => (error?: unknown) => {
  const description = textAt(error, 'message') || textAt(error, 'error_description') || '';
  logGenericError(category, description, textAt(error, 'error') || description);
};

export const logSignInErrorEvent = errorLogger(ERROR_CATEGORY.SIGN_IN_ERROR);
export const logSignUpErrorEvent = errorLogger(ERROR_CATEGORY.SIGN_UP_ERROR);
/** Such as a card that couldn't be saved. */
export const logProfileErrorEvent = errorLogger(ERROR_CATEGORY.PROFILE_ERROR);
export const logLocationCheckInError = errorLogger(ERROR_CATEGORY.CHECK_IN_ERROR);

/** A rejected Redux action also describes the request, which may be private. */
const removeRequest = (error: unknown) =>
  isRecord(error) && 'meta' in error && 'type' in error ? (error.payload ?? error.error) : error;

/** Returns a function that logs a failed request. `logRewardsError` itself logs nothing. */
export const logRewardsError = (description: string) => (vendorError?: unknown) =>
  // Ignore errors, because `JSON.stringify` throws for circular objects.
  void ignoreErrors(() =>
    logGenericError(ERROR_CATEGORY.REWARDS_ERROR, description, JSON.stringify(removeRequest(vendorError))),
  );

/** For the catalog of certificates. `logDisplayRewardError` is for the customer's own rewards. */
export const logDisplayRewardCertificatesError = logRewardsError(ERROR_DESCRIPTION.DISPLAY_REWARD_CERTIFICATES);
export const logDisplayRewardError = logRewardsError(ERROR_DESCRIPTION.DISPLAY_REWARD);
/** The customer couldn't return a reward to get the points back. */
export const logCancelRewardError = logRewardsError(ERROR_DESCRIPTION.CANCEL_REWARD);
/** The customer couldn't buy a reward with points. */
export const logActivateRewardError = logRewardsError(ERROR_DESCRIPTION.ACTIVATE_REWARD);
export const logActivateOfferError = logRewardsError(ERROR_DESCRIPTION.ACTIVATE_OFFER);
