import { createAction } from '@reduxjs/toolkit';
import { createActionWithMeta } from './createActionWithMeta';

/**
 * Sets the pickup or delivery time, as an ISO string. `ASAP` or an empty string stands for the restaurant's earliest
 * time.
 */
export const setFulfillmentTimeAction = createActionWithMeta<string, { shouldSkipTimeValidation?: boolean }>(
  'checkout/setFulfillmentTime',
);
export const setNextAvailableTimeslotAction = createAction<{ time: string }>('checkout/setNextAvailableTimeslot');
export const setDeliveryEnabled = createAction<boolean>('checkout/setDeliveryEnabled');
export const setPickupTimeslotsEnabled = createAction<boolean>('checkout/setPickupTimeslotsEnabled');
