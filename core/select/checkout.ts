import { ASAP, hasPickupOptionMap } from '../domain/constants/fulfillment';
import { EPickUpOptions } from '../domain/enums/orders';
import { isDateValid, isSameInstant, isTimeStillAvailable } from '../rules/time/compareTimes';
import { inZone } from '../rules/time/inZone';
import type { RootState } from '../store/RootState';
import { derive, deriveEachMinute, NO_ITEMS, perArgument } from './derive';
import { store, storeTimezone } from './user/chosenStore';
import { orderOption } from './user/delivery';

export const checkoutState = (state: RootState) => state.checkout;

export const fulfillmentTime = (state: RootState) => checkoutState(state).fulfillmentTime;
export const nextAvailableTimeslot = (state: RootState) => checkoutState(state).nextAvailableTimeslot ?? '';
export const deliveryAsapTime = (state: RootState) => checkoutState(state).deliveryAsapTime;
export const pickupType = (state: RootState) => checkoutState(state).pickupType ?? '';
export const currentAsapStatus = (state: RootState) => checkoutState(state).isAsap ?? false;
export const pickupTimeslotsEnabled = (state: RootState) => checkoutState(state).pickupTimeslotsEnabled ?? false;

export const selectedTip = (state: RootState) => checkoutState(state).tips?.selected;
/** Whether the customer has chosen, changed or declined it. */
export const isOwnTip = (state: RootState) => !!checkoutState(state).tips?.isCustomers;
export const selectedReloadAmount = (state: RootState) => checkoutState(state).reloadAmount?.selected;

export const deliveryEnabled = (state: RootState) => checkoutState(state).deliveryEnabled;
export const pickupInfo = (state: RootState) => checkoutState(state).pickupInfo;
export const deliveryInfo = (state: RootState) => checkoutState(state).deliveryInfo;
export const pickupOptions = (state: RootState) => checkoutState(state).pickupOptions;
export const selectedOptionForPickUp = (state: RootState) => checkoutState(state).selectedOptionForPickUp;
export const selectedOptionForDelivery = (state: RootState) => checkoutState(state).selectedOptionForDelivery;

const slots = (state: RootState) => checkoutState(state).timeslots?.[orderOption(state)];
const slotTimes = (state: RootState): string[] => slots(state)?.times ?? NO_ITEMS;

export const timezone = (state: RootState) => slots(state)?.timezone;
const zone = (state: RootState) => timezone(state) || storeTimezone(state);

export const times = perArgument((startsAtNextSlot: boolean = false, offersAsap: boolean = false) =>
  derive([slotTimes, nextAvailableTimeslot, zone], (all, next, zoneName) => {
    if (!startsAtNextSlot || !next) return offersAsap ? [ASAP, ...all] : all;
    const first = inZone(next, zoneName);
    return [...new Set([next, ...all])].filter((time) => time && inZone(time, zoneName) >= first);
  }),
);

export const hasAvailableTimeForOrder = perArgument(
  (startsAtNextSlot?: boolean, offersAsap?: boolean) => (state) =>
    times(startsAtNextSlot, offersAsap)(state).length > 0,
);

/** The times still ahead on the day of the chosen time; nothing when there are none. */
export const timeslots = perArgument((startsAtNextSlot?: boolean) =>
  deriveEachMinute([times(startsAtNextSlot), fulfillmentTime, zone], (all, chosen, zoneName) => {
    if (!zoneName || !isDateValid(chosen)) return undefined;
    const dayOf = (time: string) => inZone(time, zoneName).toISODate();
    const day = dayOf(chosen);
    const left = all.filter((time) => dayOf(time) === day && isTimeStillAvailable(time, zoneName));
    return left.length > 0 ? left : undefined;
  }),
);

/** The time for which the menu is shown, as an ISO text. */
export const menuTime = deriveEachMinute([fulfillmentTime], (chosen) =>
  isDateValid(chosen) ? chosen : new Date().toISOString(),
);

export const isFulfillmentTimeStillAvailableForOrdering = deriveEachMinute(
  [fulfillmentTime, zone, deliveryAsapTime],
  isTimeStillAvailable,
);

export const isDeliveryAsapSelected = derive([fulfillmentTime, deliveryAsapTime, zone], isSameInstant);

export const availablePickUpOptions = derive([pickupOptions, store], (options = [], chosen) => {
  const offered = new Set<string>(chosen?.services?.map(({ serviceType }) => serviceType));
  return options
    .filter(({ enabled, serviceType }) => enabled && serviceType in EPickUpOptions && offered.has(serviceType))
    .map((option) => {
      const feature = hasPickupOptionMap[option.serviceType];
      return { ...option, featureFlag: (feature && chosen?.features?.[feature]) ?? false };
    });
});
