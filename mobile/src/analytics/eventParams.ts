import { EOrderOption } from '@corvane/core';

export const CURRENCY = 'USD';

/** Returns the order type ("handoff type" in analytics events): "Delivery", or "Pickup" for everything else. */
export const toHandoffType = (orderOption?: string) => (orderOption === EOrderOption.DELIVERY ? 'Delivery' : 'Pickup');

/** Returns a copy without the falsy values, such as `undefined` and "". A price of 0 is left out, too. */
export const omitFalsy = <Value>(record: Record<string, Value>): Record<string, Value> =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value));

/**
 * Returns the event parameters `handoff_type` ("Pickup" or "Delivery") and `location_id` (the store's id). Leaves out
 * what is unknown.
 */
export const toHandoffParams = (orderOption?: EOrderOption, storeId?: string) =>
  omitFalsy({ handoff_type: orderOption && toHandoffType(orderOption), location_id: storeId });
