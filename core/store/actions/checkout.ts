import { createAction } from '@reduxjs/toolkit';
import { createActionWithMeta } from './createActionWithMeta';

/** Pass an ISO string, or `ASAP`. */
export const setFulfillmentTimeAction = createActionWithMeta<string, { shouldSkipTimeValidation?: boolean }>(
  'checkout/setFulfillmentTime',
);
/** The earliest possible pickup time, from the back end. */
export const setNextAvailableTimeslotAction = createAction<{ time: string }>('checkout/setNextAvailableTimeslot');
/** Whether deliveries use time slots, not whether delivery is possible. Only `Nobix` uses this value. */
export const setDeliveryEnabled = createAction<boolean>('checkout/setDeliveryEnabled');
/** Only `Nobix` uses this value. */
export const setPickupTimeslotsEnabled = createAction<boolean>('checkout/setPickupTimeslotsEnabled');
