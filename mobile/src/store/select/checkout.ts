import {
  ASAP,
  coreSelect,
  derive,
  deriveEachMinute,
  EOrderOption,
  EPickUpOptions,
  inZone,
  isSameInstant,
  type RootState,
  type TimeInput,
} from '@corvane/core';
import { lruMemoize } from '@reduxjs/toolkit';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { ASAP_LABEL } from '../../config/constants/time';
import { BRANDS_WITH_PICKUP_OPTIONS, SELECT_DEFAULT_PICKUP_OPTION } from '../../config/features/checkout';
import { BRANDS_WITH_ASAP_TIMESLOTS, BRANDS_WITH_TIMESLOTS } from '../../config/features/hours';
import { isPickupAvailable, isStoreOpen } from '../../utils/hours/isStoreOpen';

const { applicationConfig, checkout, user, remoteConfig } = coreSelect;

/** No store has a feature flag for plain pickup: it is on offer for the brands that choose it by default. */
export const availablePickUpOptions = derive([checkout.availablePickUpOptions], (options) =>
  options.flatMap((option) => {
    if (option.serviceType !== EPickUpOptions.PICKUP) return option;
    return isBrandIn(SELECT_DEFAULT_PICKUP_OPTION) ? { ...option, featureFlag: true } : [];
  }),
);

/** The chosen pickup option, while the restaurant offers it. */
export function selectedOptionForPickUp(state: RootState): EPickUpOptions | undefined {
  const chosen = checkout.selectedOptionForPickUp(state);
  const isOffered = availablePickUpOptions(state).some((option) => option.featureFlag && option.serviceType === chosen);
  return isOffered ? chosen : undefined;
}

/** Whether checkout shows the pickup options. Only then does an order need one. */
export const showsPickupOptions = (state: RootState): boolean =>
  isBrandIn(BRANDS_WITH_PICKUP_OPTIONS) &&
  availablePickUpOptions(state).length > 0 &&
  user.orderOption(state) === EOrderOption.PICKUP &&
  applicationConfig.enablePickupOptions(state) &&
  (user.isLoggedIn(state) || !isBrandIn(BRAND_IDS.Nobix));

/** Whether the back end's time slots apply to this order. */
export function getBrandsWithTimeSlots(state: RootState): boolean {
  if (remoteConfig.showFutureOrder(state)) return isBrandIn(BRANDS_WITH_ASAP_TIMESLOTS);
  if (!isBrandIn(BRAND_IDS.Nobix)) return isBrandIn(BRANDS_WITH_TIMESLOTS);
  if (user.orderOption(state) === EOrderOption.PICKUP) return checkout.pickupTimeslotsEnabled(state);
  return checkout.deliveryEnabled(state) ?? false;
}

export const isStoreHasFutureTimeslot = (state: RootState): boolean =>
  getBrandsWithTimeSlots(state) && user.storePreparationTime(state) > 0;

// The same record for the same answer, or a screen that reads it would draw on every action.
const futureTime = lruMemoize((isToday: boolean, asapSlotTimeDiff: number) => ({ isToday, asapSlotTimeDiff }), {
  maxSize: 4,
});

/** Whether the chosen time is on the day of `reference`, and if so how many minutes after it. */
export function isFutureTimeAvailable(state: RootState, reference: TimeInput = Date.now()) {
  if (!isStoreHasFutureTimeslot(state)) return futureTime(false, 0);
  const zone = checkout.timezone(state) || user.storeTimezone(state);
  const chosen = inZone(checkout.fulfillmentTime(state), zone);
  const from = inZone(reference, zone);
  const isToday = chosen.isValid && chosen.hasSame(from, 'day');
  return futureTime(isToday, isToday ? Math.trunc(chosen.diff(from, 'minutes').minutes) : 0);
}

export const isPickupAsapSelected = deriveEachMinute(
  [checkout.fulfillmentTime, checkout.nextAvailableTimeslot, user.store],
  (chosen, nextSlot, store) => {
    if (!chosen || chosen === ASAP || chosen === ASAP_LABEL) return true;
    return isSameInstant(chosen, nextSlot) && !!store && isPickupAvailable(store) && isStoreOpen(store);
  },
);

export const isAsapSelected = (state: RootState): boolean =>
  checkout.isDeliveryAsapSelected(state) || isPickupAsapSelected(state);
