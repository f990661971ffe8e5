import { createAction } from '@reduxjs/toolkit';
import { createActionWithMeta } from './createActionWithMeta';

/** Sets the pickup or delivery time: an ISO string, or `ASAP`. */
export const setFulfillmentTimeAction = createActionWithMeta<string, { shouldSkipTimeValidation?: boolean }>(
  'checkout/setFulfillmentTime',
);
/** Stores the earliest possible pickup time, which comes from the back end. */
export const setNextAvailableTimeslotAction = createAction<{ time: string }>('checkout/setNextAvailableTimeslot');
/**
 * Stores whether deliveries use the back end's time slots, not whether delivery is possible. Only `Nobix` uses this
 * value.
 */
export const setDeliveryEnabled = createAction<boolean>('checkout/setDeliveryEnabled');
/**
 * Stores whether pickup orders use the back end's time slots. Only `Nobix` uses this value: see `usesTimeSlots` in
 * `mobile`.
 */
export const setPickupTimeslotsEnabled = createAction<boolean>('checkout/setPickupTimeslotsEnabled');
