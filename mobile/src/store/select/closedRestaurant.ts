import { coreSelect, deriveEachMinute, EOrderOption, type RootState } from '@corvane/core';
import { isOutOfService } from '../../utils/hours/openings';
import { storeTimeHandler } from '../../utils/hours/storeTimeHandler';
import { type ClosedReason, closedReasonText } from '../../utils/stores/closedReasonText';
import { isPastLastOrder, isPickupOpenNow, isStoreOpenNow, offeredTimes, orderTime, usesTimeSlots } from './checkout';
import { isDelivery, isOrderingUnavailableDueWorkingHours } from './user';

const { user } = coreSelect;

/** Also true if the time slots aren't known, or if no restaurant is chosen. */
function canHaveTime(state: RootState): boolean {
  if (!user.store(state) || orderTime(state).asapTime) return true;
  const times = offeredTimes(state) ?? (usesTimeSlots(state) ? undefined : []);
  return times?.length !== 0;
}

const isNobixPickupClosed = deriveEachMinute([user.store], (store) =>
  storeTimeHandler.isOrderingUnavailableDueWorkingHours(store, undefined, EOrderOption.PICKUP),
);

/** Why the restaurant can't take the order, not even for later. `undefined` if it can. */
export function closedReason(state: RootState): ClosedReason | undefined {
  if (user.isStoreOffline(state)) return 'offline';
  if (user.store(state)?.isUnlisted) return 'unlisted';
  if (isOutOfService(user.store(state))) return 'temporarilyClosed';
  const takesPickups = user.orderAheadAvailable(state);
  const takesOption = !user.store(state) || (isDelivery(state) ? user.isDeliveryEnabled(state) : takesPickups);
  if (!takesOption && takesPickups && !isNobixPickupClosed(state)) return 'noDelivery';
  if (takesOption && canHaveTime(state) && !isOrderingUnavailableDueWorkingHours(state)) return undefined;
  if (isStoreOpenNow(state)) return 'offline';
  if (isPickupOpenNow(state)) return 'noDelivery';
  return isPastLastOrder(state) ? 'pastLastOrder' : 'closed';
}

export function closedNotice(state: RootState): string | undefined {
  const reason = closedReason(state);
  // For `offline` (no online orders now), the callers have their own message.
  return reason && reason !== 'offline' ? closedReasonText(reason) : undefined;
}

/** False if the restaurant takes the order for later. */
export const isRestaurantClosedForOrders = (state: RootState): boolean => !!closedReason(state);
