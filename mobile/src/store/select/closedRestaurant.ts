import { coreSelect, EFacilityStatus, type RootState } from '@corvane/core';
import type { WhyClosed } from '../../utils/stores/whyClosedText';
import { offeredTimes } from './checkout';
import { isOrderingUnavailableDueWorkingHours } from './user';

const { user } = coreSelect;

/** Why the chosen restaurant takes no orders now, not even for later; nothing while it does. */
export function whyNoOrders(state: RootState): WhyClosed | undefined {
  if (user.isStoreOffline(state)) return 'offline';
  if (user.store(state)?.facilityStatus === EFacilityStatus.TEMP_CLOSED) return 'temporarilyClosed';
  const hasNoTimes = offeredTimes(state)?.length === 0;
  return hasNoTimes || isOrderingUnavailableDueWorkingHours(state) ? 'closed' : undefined;
}

export const isRestaurantBlocked = (state: RootState): boolean => !!whyNoOrders(state);
