import { createAction } from '@reduxjs/toolkit';
import type { EOrderOption } from '../../domain/enums/orders';
import { createActionWithMeta } from './createActionWithMeta';

/** The payload is an ISO date-time text, `ASAP`, or the empty text for no time. */
export const setFulfillmentTimeAction = createActionWithMeta<string, { shouldSkipTimeValidation?: boolean }>(
  'checkout/setFulfillmentTime',
);
export const setDeliveryAsapTimeAction = createAction<string>('checkout/setDeliveryAsapTime');
export const replaceSelectedAsapTimeWithTallyPickupTime = createAction<{
  tallyPickupTime: string;
  fulfillmentType: EOrderOption;
}>('checkout/replaceSelectedAsapTimeWithTallyPickupTime');
export const setNextAvailableTimeslotAction = createAction<{ time: string }>('checkout/setNextAvailableTimeslot');
export const calcNextFulfillmentTimeAction = createAction('checkout/calcNextFulfillmentTime');
export const selectNextAvailableFulfillmentTime = createAction('checkout/selectNextAvailableFulfillmentTime');
export const selectedTimeValid = createAction('checkout/selectedTimeValid');
export const updateTimeSlotsDuringTallyCall = createAction<{ times: string[]; orderType: EOrderOption }>(
  'checkout/updateTimeSlotsAfterTallyCall',
);
export const setDeliveryEnabled = createAction<boolean>('checkout/setDeliveryEnabled');
export const setPickupTimeslotsEnabled = createAction<boolean>('checkout/setPickupTimeslotsEnabled');
