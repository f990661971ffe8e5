import { EOrderOption } from '@corvane/core';

export const CURRENCY = 'USD';

/** "Handoff type" is the order type in analytics events. */
export const toHandoffType = (orderOption?: string) => (orderOption === EOrderOption.DELIVERY ? 'Delivery' : 'Pickup');

/** Leaves out `undefined`, "" and 0. */
export const omitFalsy = <Value>(record: Record<string, Value>): Record<string, Value> =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value));

export const toHandoffParams = (orderOption?: EOrderOption, storeId?: string) =>
  omitFalsy({ handoff_type: orderOption && toHandoffType(orderOption), location_id: storeId });
