import { EOrderOption } from '@corvane/core';

export const CURRENCY = 'USD';

export const toHandoffType = (orderOption?: string) => (orderOption === EOrderOption.DELIVERY ? 'Delivery' : 'Pickup');

/** Without the entries that are absent, empty, zero or false. */
export const omitEmpty = <Value>(record: Record<string, Value>): Record<string, Value> =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value));

/** Where the order is for, as far as that is known. */
export const toHandoffParams = (orderOption?: EOrderOption, storeId?: string) =>
  omitEmpty({ handoff_type: orderOption && toHandoffType(orderOption), location_id: storeId });
