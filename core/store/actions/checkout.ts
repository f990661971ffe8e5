import { createAction } from '@reduxjs/toolkit';
import { createActionWithMeta } from './createActionWithMeta';

/** Schedules the order for a time, an ISO text. `ASAP` or the empty text takes the restaurant's earliest. */
export const setFulfillmentTimeAction = createActionWithMeta<string, { shouldSkipTimeValidation?: boolean }>(
  'checkout/setFulfillmentTime',
);
export const setNextAvailableTimeslotAction = createAction<{ time: string }>('checkout/setNextAvailableTimeslot');
export const setDeliveryEnabled = createAction<boolean>('checkout/setDeliveryEnabled');
export const setPickupTimeslotsEnabled = createAction<boolean>('checkout/setPickupTimeslotsEnabled');
