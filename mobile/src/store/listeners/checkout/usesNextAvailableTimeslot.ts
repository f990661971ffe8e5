import { coreSelect, isEmptyRecord, type RootState } from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_NEXT_AVAILABLE_TIMESLOT } from '../../../config/features/hours';

/**
 * True if the app must request the earliest possible time for the order from the back end. This depends on the brand,
 * and is never the case for deliveries.
 */
export const usesNextAvailableTimeslot = (state: RootState) =>
  isBrandIn(BRANDS_WITH_NEXT_AVAILABLE_TIMESLOT) && isEmptyRecord(coreSelect.user.deliveryAddress(state));
