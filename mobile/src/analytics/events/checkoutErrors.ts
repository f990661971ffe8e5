import { textAt } from '@corvane/core';
import { logAnalyticsEvent } from '../logAnalyticsEvent';
import { ERROR_CATEGORY, ERROR_DESCRIPTION } from '../vocabulary/errorValues';
import { ANALYTICS_EVENTS } from '../vocabulary/eventNames';
import { logGenericError } from './errors';

/** Without a message from the back end, the `description` is logged. */
export function logCheckoutError(category: string, description?: string, error?: unknown): void {
  const text = textAt(error, 'data', 'message') || description;
  logAnalyticsEvent(ANALYTICS_EVENTS.ERRORS, {
    error_category: category,
    error_description: text,
    error_code: textAt(error, 'data', 'code') ?? '',
    error_description_vendor: text,
  });
}

/** Call this when checkout sends the customer back to the bag, because the promo code gives no discount. */
export const logCheckoutPromoCodeError = logGenericError;

const { GENERAL, CONNECTION_TIMEOUT } = ERROR_DESCRIPTION;

const errorLogger = (category: string, description: string) => (error?: unknown) =>
  logCheckoutError(category, description, error);

/** For a failed price request. `logMenuItemUnavailableError` is for dishes that aren't served at the order's time. */
export const logUnavailableItemError = errorLogger(ERROR_CATEGORY.CHECKOUT_ITEM_UNAVAILABLE, GENERAL);
/** For a failed price request. */
export const logPickupTimeUnavailableError = errorLogger(ERROR_CATEGORY.CHECKOUT_PICKUP_TIME_UNAVAILABLE, GENERAL);
/** Despite its name, for any failure of `postOrder`. */
export const logPaymentError = errorLogger(ERROR_CATEGORY.CHECKOUT_PAYMENT_ERROR, GENERAL);
/** Despite its name, for a failed price request. Only if no other function here fits the reason. */
export const logCheckoutOrderError = errorLogger(ERROR_CATEGORY.CHECKOUT_ERROR, GENERAL);
/** For a failed price request. */
export const logCheckoutTimeoutError = errorLogger(ERROR_CATEGORY.CHECKOUT_ERROR, CONNECTION_TIMEOUT);
/** Never logged at present, because the app treats such timeouts as network errors. */
export const logSubmitOrderTimeoutError = errorLogger(ERROR_CATEGORY.CHECKOUT_SUBMIT_ORDER_ERROR, CONNECTION_TIMEOUT);

/** Only if the bag exceeds a limit of the back end, such as the maximum total. */
export const logBagError = (message?: string) => logCheckoutError(ERROR_CATEGORY.CHECKOUT_BAG_LIMIT_ERROR, message);
