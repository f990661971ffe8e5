import { ignoreErrors } from '@corvane/core';
import { analytics } from '@corvane/platform';
import { omitFalsy } from './eventParams';

export type UserProperties = {
  user_id?: string;
  store_number?: string;
  payment_method?: string;
  fulfillment_type?: string;
  payment_type?: string;
};

type Properties = Record<string, string | undefined>;

/** Despite its name, logs no event. `user_id` also becomes the analytics service's id for the customer. */
export const setPropertyEvent = (properties: Properties) =>
  ignoreErrors(async () => {
    await analytics.setUserProperties(properties);
    if (properties.user_id !== undefined) await analytics.setUserId(properties.user_id || null);
  });

/** Unlike `setPropertyEvent`, clears missing properties, and marks the customer as signed in. */
export function setUserProperty(properties: Properties): void {
  void setPropertyEvent({
    // `logLogoutSuccess` passes "false" instead.
    is_logged_in: 'true',
    ...properties,
    store_number: properties.store_number || '',
    payment_method: properties.payment_method || '',
    fulfillment_type: properties.fulfillment_type || '',
    payment_type: properties.payment_type || '',
  });
}

/** `isOAEnabled`: the store takes orders in the app. */
export function setStoreProperty({ storeNumber, isOAEnabled }: { storeNumber?: string; isOAEnabled?: string }): void {
  void setPropertyEvent({ store_number: storeNumber || '', is_order_ahead_enabled: isOAEnabled || '' });
}

/** Leaves out unknown fields. But a missing `user_id` becomes "", which clears the last customer's id. */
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
