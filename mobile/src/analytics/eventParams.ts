import { EOrderOption } from '@corvane/core';

export const CURRENCY = 'USD';

export const toHandoffType = (orderOption?: string) => (orderOption === EOrderOption.DELIVERY ? 'Delivery' : 'Pickup');

/** Removes the entries that are undefined, empty, zero or false. */
export const omitEmpty = <Value>(record: Record<string, Value>): Record<string, Value> =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value));

/** Returns the event parameters for the store and for "Pickup" or "Delivery", if these are known. */
export const toHandoffParams = (orderOption?: EOrderOption, storeId?: string) =>
  omitEmpty({ handoff_type: orderOption && toHandoffType(orderOption), location_id: storeId });
