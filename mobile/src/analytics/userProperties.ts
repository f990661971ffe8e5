import { ignoreErrors } from '@corvane/core';
import { analytics } from '@corvane/platform';
import { omitFalsy } from './eventParams';

/** The customer's id, restaurant, payment and order type, as properties for the analytics service. */
export type UserProperties = {
  user_id?: string;
  store_number?: string;
  payment_method?: string;
  fulfillment_type?: string;
  payment_type?: string;
};

type Properties = Record<string, string | undefined>;

/**
 * Sets the passed customer properties in analytics. Despite the name, logs no event. `user_id` also becomes the
 * analytics service's id for the customer.
 */
export const setPropertyEvent = (properties: Properties) =>
  ignoreErrors(async () => {
    await analytics.setUserProperties(properties);
    if (properties.user_id !== undefined) await analytics.setUserId(properties.user_id || null);
  });

/**
 * Sets customer properties in analytics. Unlike `setPropertyEvent`, adds defaults for missing ones. These mark the
 * customer as signed in, and clear the store, payment and fulfillment properties.
 */
export function setUserProperty(properties: Properties): void {
  void setPropertyEvent({
    // By default, mark the customer as signed in. `logLogoutSuccess` passes "false" instead, because the customer has
    // signed out.
    is_logged_in: 'true',
    ...properties,
    store_number: properties.store_number || '',
    payment_method: properties.payment_method || '',
    fulfillment_type: properties.fulfillment_type || '',
    payment_type: properties.payment_type || '',
  });
}

/** Tells the analytics service which store is chosen, and whether it takes orders in the app ("order ahead", OA). */
export function setStoreProperty({ storeNumber, isOAEnabled }: { storeNumber?: string; isOAEnabled?: string }): void {
  void setPropertyEvent({ store_number: storeNumber || '', is_order_ahead_enabled: isOAEnabled || '' });
}

/**
 * Returns the customer's properties for analytics, without empty or unknown fields. But a missing `user_id` becomes "",
 * which clears the last customer's id.
 */
export const toCustomerProperties = ({
  user_id,
  store_number,
  payment_method,
  fulfillment_type,
  payment_type,
}: UserProperties) => ({
  user_id: user_id || '',
  ...omitFalsy({ store_number, payment_method, fulfillment_type, payment_type }),
});
