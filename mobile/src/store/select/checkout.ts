import {
  ASAP,
  coreSelect,
  derive,
  deriveEachMinute,
  EOrderOption,
  EPickUpOptions,
  inZone,
  isDateValid,
  NO_ITEMS,
  type PickupOption,
  type RootState,
  resolveOrderTime,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { DRIVING_MINUTES, NOBIX_INTERVAL_STEP } from '../../config/constants/time';
import {
  BRANDS_WITH_PICKUP_OPTIONS,
  SELECT_DEFAULT_DELIVERY_OPTION,
  SELECT_DEFAULT_PICKUP_OPTION,
} from '../../config/features/checkout';
import {
  BRANDS_WITH_ASAP_TIMESLOTS,
  BRANDS_WITH_CLIENT_SIDE_TIMESLOT_CALCULATION,
  BRANDS_WITH_TIMESLOTS,
} from '../../config/features/hours';
import { t } from '../../locales/t';
import { getAsapDeadline, handOverWindowAt, isAfterLastOrder } from '../../utils/hours/isStoreOpen';
import { getTimeIntervals } from '../../utils/hours/timeSlots';

const { applicationConfig, checkout, user, remoteConfig } = coreSelect;

/** Content may give an option by its kind alone. */
const withTitle = <Option extends PickupOption>(option: Option): Option =>
  option.title || !(option.serviceType in EPickUpOptions)
    ? option
    : { ...option, title: t(`checkout.pickupOptionNames.${option.serviceType}`) };

export const pickupOptions = derive([checkout.pickupOptions], (options) => options?.map(withTitle));

/** No store has a feature flag for plain pickup: it is on offer for the brands that choose it by default. */
export const availablePickUpOptions = derive([checkout.restaurantPickUpOptions], (options) =>
  options.map(withTitle).flatMap((option) => {
    if (option.serviceType !== EPickUpOptions.PICKUP) return option;
    return isBrandIn(SELECT_DEFAULT_PICKUP_OPTION) ? { ...option, featureFlag: true } : [];
  }),
);

/** Those that the restaurant has not switched off. */
export const usablePickupOptions = derive([availablePickUpOptions], (options) =>
  options.flatMap(({ featureFlag, serviceType }) => (featureFlag ? serviceType : [])),
);

/**
 * The pickup option that the app preselects, if any. It is computed at each read and never stored, because a stored option
 * counts as the customer's own choice.
 */
function presetPickupOption(state: RootState): EPickUpOptions | undefined {
  if (!isBrandIn(BRANDS_WITH_PICKUP_OPTIONS)) return undefined;
  const usable = usablePickupOptions(state);
  const isUsual = isBrandIn(SELECT_DEFAULT_PICKUP_OPTION) && usable.includes(EPickUpOptions.PICKUP);
  if (isUsual) return EPickUpOptions.PICKUP;
  return isBrandIn(SELECT_DEFAULT_PICKUP_OPTION) || availablePickUpOptions(state).length === 1 ? usable[0] : undefined;
}

/** How the order is picked up: as the customer has chosen, while the restaurant offers that, or else as preset. */
export const selectedOptionForPickUp = (state: RootState): EPickUpOptions | undefined =>
  usablePickupOptions(state).find((option) => option === checkout.chosenPickUpOption(state)) ??
  presetPickupOption(state);

/** Where the driver is to leave the order, by the option's title. A guest, who sees no options, gets the default too. */
export const selectedOptionForDelivery = (state: RootState): string => {
  const chosen = checkout.chosenDeliveryOption(state);
  const hasDefault = user.orderOption(state) === EOrderOption.DELIVERY && isBrandIn(SELECT_DEFAULT_DELIVERY_OPTION);
  return chosen || (hasDefault ? t('checkout.deliveryOptions.leaveAtDoor.title') : '');
};

/** Whether the customer may choose how to pick up this order. */
const takesPickupOption = (state: RootState): boolean =>
  isBrandIn(BRANDS_WITH_PICKUP_OPTIONS) &&
  user.orderOption(state) === EOrderOption.PICKUP &&
  applicationConfig.enablePickupOptions(state) &&
  (user.isLoggedIn(state) || !isBrandIn(BRAND_IDS.Nobix));

/** Whether checkout shows the pickup options. */
export const showsPickupOptions = (state: RootState): boolean =>
  takesPickupOption(state) && availablePickUpOptions(state).length > 0;

/** The title of the option that the customer has chosen, where the restaurant doesn't offer it. */
export function unavailablePickupOption(state: RootState): string | undefined {
  const chosen = checkout.chosenPickUpOption(state);
  const options = pickupOptions(state);
  // Until the options have loaded, no restaurant seems to offer any.
  if (!chosen || !options || !takesPickupOption(state) || usablePickupOptions(state).includes(chosen)) return undefined;
  const option: PickupOption = { serviceType: chosen };
  return withTitle(options.find(({ serviceType }) => serviceType === chosen) ?? option).title;
}

/** An order needs a pickup option only while one can be chosen. */
export const needsPickupOption = (state: RootState): boolean =>
  showsPickupOptions(state) && usablePickupOptions(state).length > 0;

/** Whether the back end's time slots apply to this order. */
export function usesTimeSlots(state: RootState): boolean {
  if (isBrandIn(BRANDS_WITH_TIMESLOTS)) return true;
  if (isBrandIn(BRANDS_WITH_ASAP_TIMESLOTS)) return remoteConfig.showFutureOrder(state);
  if (user.orderOption(state) === EOrderOption.PICKUP) return checkout.pickupTimeslotsEnabled(state);
  return checkout.deliveryEnabled(state) ?? false;
}

/** Whether the chosen restaurant is open and hands such orders over right now. */
export const isStoreOpenNow = deriveEachMinute(
  [user.store, user.orderOption],
  (store, option) => !!handOverWindowAt(store, option),
);

/** Whether orders can still be picked up when it is too late for a delivery. */
export const isPickupOpenNow = deriveEachMinute(
  [user.store, user.orderAheadAvailable],
  (store, takesOrders) => takesOrders && !!handOverWindowAt(store, EOrderOption.PICKUP),
);

/** Whether it is too late for an order tonight, though the chosen restaurant is still open. */
export const isPastLastOrder = deriveEachMinute([user.store, user.orderOption], (store, option) =>
  isAfterLastOrder(store, option),
);

const asapUntil = deriveEachMinute([user.store, user.orderOption, user.storePreparationTime], getAsapDeadline);

const isSoon = (time: string | undefined, end: number | undefined): time is string =>
  !!time && end !== undefined && Date.parse(time) <= end;

/** For the brands whose back end lists no pickup times: the phone works them out from the hours. */
const hasComputedTimes = (state: RootState) =>
  isBrandIn(BRANDS_WITH_CLIENT_SIDE_TIMESLOT_CALCULATION) &&
  !usesTimeSlots(state) &&
  user.orderOption(state) === EOrderOption.PICKUP;

const computedTimes = deriveEachMinute([user.store, user.storePreparationTime], (store, preparationTime) => {
  const now = Date.now();
  const times = getTimeIntervals(store, NOBIX_INTERVAL_STEP, now, preparationTime, now);
  // They end with the day, and the last minutes before midnight say nothing about the night.
  return times.length > 0 ? times : undefined;
});

const listedTimes = deriveEachMinute([checkout.restaurantTimes, asapUntil], (times, end) => {
  const ahead = times?.filter((time) => Date.parse(time) > Date.now());
  // The kitchen starts only when the restaurant opens, so the first slot after a closed time is too early.
  return isBrandIn(BRANDS_WITH_ASAP_TIMESLOTS) && !isSoon(ahead?.[0], end) ? ahead?.slice(1) : ahead;
});

/** What the restaurant offers for this order from now on; nothing while that is not known. */
export function offeredTimes(state: RootState): string[] | undefined {
  if (usesTimeSlots(state)) return listedTimes(state);
  return user.store(state) && hasComputedTimes(state) ? computedTimes(state) : undefined;
}

export const times = (state: RootState): string[] => offeredTimes(state) ?? NO_ITEMS;

const asapTime = deriveEachMinute([offeredTimes, asapUntil, usesTimeSlots], (offered, end, cooksBySlots) => {
  const earliest = offered?.[0];
  if (isSoon(earliest, end)) return earliest;
  // A kitchen without slots starts at once, also when it is too late to schedule a time for tonight.
  return end === undefined || (offered && cooksBySlots) ? undefined : ASAP;
});

/** The time for which the order is, and whether the customer can leave it at that. */
export const chosenTime = deriveEachMinute(
  [checkout.scheduledTime, offeredTimes, asapTime],
  (scheduled, offered, soonest) => resolveOrderTime({ scheduled, offered, asapTime: soonest }),
);

export const fulfillmentTime = (state: RootState): string => chosenTime(state).time;

const MINUTE_MS = 60_000;

/** When an order placed now is handed over. */
const readyTime = deriveEachMinute([user.storePreparationTime, user.orderOption], (preparationTime, option) => {
  const minutes = preparationTime + (option === EOrderOption.DELIVERY ? DRIVING_MINUTES : 0);
  return new Date(Date.now() + minutes * MINUTE_MS).toISOString();
});

/**
 * When the order is handed over, as an ISO text. The menu, its prices and every check of serving hours go by it, so that
 * whatever is offered can be ordered. The first time on offer would be up to a quarter of an hour too late, except where the
 * kitchen cooks by slots or doesn't say how long it takes.
 */
export const handOverTime = deriveEachMinute(
  [chosenTime, readyTime, user.storePreparationTime],
  ({ time, status }, ready, preparationTime) => {
    const isReadySooner = status === 'asap' && preparationTime > 0 && !isBrandIn(BRANDS_WITH_TIMESLOTS);
    return isReadySooner || !isDateValid(time) ? ready : time;
  },
);

/** The same for serving hours. Kitchens promise full minutes, so what is ready in the course of one is served in the next. */
export const menuTime = deriveEachMinute([handOverTime], (time) =>
  new Date(Math.ceil(Date.parse(time) / MINUTE_MS) * MINUTE_MS).toISOString(),
);

/** Whether the order goes out as one for as soon as possible. */
export function isAsapSelected(state: RootState): boolean {
  const { time, status } = chosenTime(state);
  return status === 'asap' || !isDateValid(time);
}

/** Whether the order can be placed for its time: a missing one, or one that is no longer offered, has to be chosen. */
export const isOrderTimeValid = (state: RootState): boolean => ['scheduled', 'asap'].includes(chosenTime(state).status);

/** The times of the order's day. */
export const timeslots = derive([times, fulfillmentTime, checkout.timeslotZone], (all, chosen, zone): string[] => {
  const day = inZone(chosen, zone);
  const start = day.startOf('day').toMillis();
  const end = day.endOf('day').toMillis();
  return all.filter((time) => Date.parse(time) >= start && Date.parse(time) <= end);
});
