import { coreSelect, isEmptyRecord, type RootState } from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_NEXT_AVAILABLE_TIMESLOT } from '../../../config/features/hours';

/** True if the app asks the back end for the order's earliest possible time. Never true for deliveries. */
export const usesNextAvailableTimeslot = (state: RootState) =>
  isBrandIn(BRANDS_WITH_NEXT_AVAILABLE_TIMESLOT) && isEmptyRecord(coreSelect.user.deliveryAddress(state));
