import { coreSelect, deriveEachMinute, EOrderOption, type RootState } from '@corvane/core';
import { isOutOfService } from '../../utils/hours/openings';
import { storeTimeHandler } from '../../utils/hours/storeTimeHandler';
import { type ClosedReason, closedReasonText } from '../../utils/stores/closedReasonText';
import { chosenTime, isPastLastOrder, isPickupOpenNow, isStoreOpenNow, offeredTimes, usesTimeSlots } from './checkout';
import { isDelivery, isOrderingUnavailableDueWorkingHours } from './user';

const { user } = coreSelect;

/** While the back end's list of times is on its way, there may be some. */
function canHaveTime(state: RootState): boolean {
  if (!user.store(state) || chosenTime(state).asapTime) return true;
  const times = offeredTimes(state) ?? (usesTimeSlots(state) ? undefined : []);
  return times?.length !== 0;
}

/** Whether the restaurant's hours allow no order for pickup now, not even one for later. */
const isTooLateForPickup = deriveEachMinute([user.store], (store) =>
  storeTimeHandler.isOrderingUnavailableDueWorkingHours(store, undefined, EOrderOption.PICKUP),
);

/** Why the chosen restaurant takes no orders now, not even for later; nothing while it does. */
export function closedReason(state: RootState): ClosedReason | undefined {
  if (user.isStoreOffline(state)) return 'offline';
  if (user.store(state)?.isUnlisted) return 'unlisted';
  if (isOutOfService(user.store(state))) return 'temporarilyClosed';
  const takesPickups = user.orderAheadAvailable(state);
  const takesOption = !user.store(state) || (isDelivery(state) ? user.isDeliveryEnabled(state) : takesPickups);
  if (!takesOption && takesPickups && !isTooLateForPickup(state)) return 'noDelivery';
  if (takesOption && canHaveTime(state) && !isOrderingUnavailableDueWorkingHours(state)) return undefined;
  if (isStoreOpenNow(state)) return 'offline';
  if (isPickupOpenNow(state)) return 'noDelivery';
  return isPastLastOrder(state) ? 'pastLastOrder' : 'closed';
}

/** What to say of a closed restaurant. One that is only offline has none: it still takes orders by phone. */
export function closedNotice(state: RootState): string | undefined {
  const reason = closedReason(state);
  return reason && reason !== 'offline' ? closedReasonText(reason) : undefined;
}

export const isRestaurantClosedForOrders = (state: RootState): boolean => !!closedReason(state);
