import { textAt } from '@corvane/core';
import { logAnalyticsEvent } from '../logAnalyticsEvent';
import { ERROR_CATEGORY, ERROR_DESCRIPTION } from '../vocabulary/errorValues';
import { ANALYTICS_EVENTS } from '../vocabulary/eventNames';
import { logGenericError } from './errors';

/** Logs an error in checkout. If the back end has sent no message, the `description` is logged instead. */
export function logCheckoutError(category: string, description?: string, error?: unknown): void {
  const text = textAt(error, 'data', 'message') || description;
  logAnalyticsEvent(ANALYTICS_EVENTS.ERRORS, {
    error_category: category,
    error_description: text,
    error_code: textAt(error, 'data', 'code') ?? '',
    error_description_vendor: text,
  });
}

/**
 * Logs why the promo code gives no discount. Call this when checkout sends the customer back to the bag for this
 * reason.
 */
export const logCheckoutPromoCodeError = logGenericError;

const { GENERAL, CONNECTION_TIMEOUT } = ERROR_DESCRIPTION;

const errorLogger = (category: string, description: string) => (error?: unknown) =>
  logCheckoutError(category, description, error);

/**
 * Logs that the order's price couldn't be loaded, because a product or a modifier isn't available.
 * `logMenuItemUnavailableError` is for dishes in the bag that aren't served at the order's time.
 */
export const logUnavailableItemError = errorLogger(ERROR_CATEGORY.CHECKOUT_ITEM_UNAVAILABLE, GENERAL);
/** Logs that the order's price couldn't be loaded, because the restaurant takes no orders for the requested time. */
export const logPickupTimeUnavailableError = errorLogger(ERROR_CATEGORY.CHECKOUT_PICKUP_TIME_UNAVAILABLE, GENERAL);
/** Logs any failure of `postOrder`, the request that places the order, not just a failed payment. */
export const logPaymentError = errorLogger(ERROR_CATEGORY.CHECKOUT_PAYMENT_ERROR, GENERAL);
/**
 * Logs that the request for the order's price has failed, not the order itself. For specific reasons, such as a
 * timeout, use the other functions in this file.
 */
export const logCheckoutOrderError = errorLogger(ERROR_CATEGORY.CHECKOUT_ERROR, GENERAL);
/** Logs that the request for the order's price has timed out. */
export const logCheckoutTimeoutError = errorLogger(ERROR_CATEGORY.CHECKOUT_ERROR, CONNECTION_TIMEOUT);
/**
 * Logs that the request that places the order has timed out. Never logged at present, because the app treats such
 * timeouts as network errors.
 */
export const logSubmitOrderTimeoutError = errorLogger(ERROR_CATEGORY.CHECKOUT_SUBMIT_ORDER_ERROR, CONNECTION_TIMEOUT);

/** Logs only one kind of error: the bag exceeds a limit of the back end, such as the maximum total. */
export const logBagError = (message?: string) => logCheckoutError(ERROR_CATEGORY.CHECKOUT_BAG_LIMIT_ERROR, message);
