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
import { asapWindowAt, getAsapDeadline, isAfterLastOrder } from '../../utils/hours/isStoreOpen';
import { getTimeIntervals } from '../../utils/hours/timeSlots';

const { applicationConfig, checkout, user, remoteConfig } = coreSelect;

/** The content system may have no title for a pickup option. */
const withTitle = <Option extends PickupOption>(option: Option): Option =>
  option.title || !(option.serviceType in EPickUpOptions)
    ? option
    : { ...option, title: t(`checkout.pickupOptionNames.${option.serviceType}`) };

/** All options in the content system, whether or not the chosen restaurant offers them. */
export const pickupOptions = derive([checkout.pickupOptions], (options) => options?.map(withTitle));

/** Includes disabled options (`featureFlag: false`), unlike `enabledPickupOptions`. */
export const availablePickUpOptions = derive([checkout.restaurantPickUpOptions], (options) =>
  options.map(withTitle).flatMap((option) => {
    if (option.serviceType !== EPickUpOptions.PICKUP) return option;
    // Restaurants have no feature flag for normal pickup (`PICKUP`). Some brands don't offer it.
    return isBrandIn(SELECT_DEFAULT_PICKUP_OPTION) ? { ...option, featureFlag: true } : [];
  }),
);

/** For example, `DRIVE_THROUGH`. */
export const enabledPickupOptions = derive([availablePickUpOptions], (options) =>
  options.flatMap(({ featureFlag, serviceType }) => (featureFlag ? serviceType : [])),
);

/** Don't store this default, because a stored option counts as the customer's own choice. */
function presetPickupOption(state: RootState): EPickUpOptions | undefined {
  if (!isBrandIn(BRANDS_WITH_PICKUP_OPTIONS)) return undefined;
  const usable = enabledPickupOptions(state);
  const isUsual = isBrandIn(SELECT_DEFAULT_PICKUP_OPTION) && usable.includes(EPickUpOptions.PICKUP);
  if (isUsual) return EPickUpOptions.PICKUP;
  return isBrandIn(SELECT_DEFAULT_PICKUP_OPTION) || availablePickUpOptions(state).length === 1 ? usable[0] : undefined;
}

/** The customer's pickup option if the restaurant offers it, or else the default. */
export const selectedOptionForPickUp = (state: RootState): EPickUpOptions | undefined =>
  enabledPickupOptions(state).find((option) => option === checkout.chosenPickUpOption(state)) ??
  presetPickupOption(state);

/** For example, "Leave at Door". Can be empty. */
export const selectedOptionForDelivery = (state: RootState): string => {
  const chosen = checkout.chosenDeliveryOption(state);
  const hasDefault = user.orderOption(state) === EOrderOption.DELIVERY && isBrandIn(SELECT_DEFAULT_DELIVERY_OPTION);
  return chosen || (hasDefault ? t('checkout.deliveryOptions.leaveAtDoor.title') : '');
};

/** Doesn't check which options the restaurant offers. */
const takesPickupOption = (state: RootState): boolean =>
  isBrandIn(BRANDS_WITH_PICKUP_OPTIONS) &&
  user.orderOption(state) === EOrderOption.PICKUP &&
  applicationConfig.enablePickupOptions(state) &&
  (user.isLoggedIn(state) || !isBrandIn(BRAND_IDS.Nobix));

export const showsPickupOptions = (state: RootState): boolean =>
  takesPickupOption(state) && availablePickUpOptions(state).length > 0;

/** The title of the chosen pickup option, if the restaurant doesn't offer this option. */
export function unavailablePickupOption(state: RootState): string | undefined {
  const chosen = checkout.chosenPickUpOption(state);
  const options = pickupOptions(state);
  // Until the pickup options have loaded, the chosen option would seem unavailable.
  if (!chosen || !options || !takesPickupOption(state) || enabledPickupOptions(state).includes(chosen))
    return undefined;
  const option: PickupOption = { serviceType: chosen };
  return withTitle(options.find(({ serviceType }) => serviceType === chosen) ?? option).title;
}

/** True even if the customer has already chosen. False if the restaurant has enabled no options. */
export const needsPickupOption = (state: RootState): boolean =>
  showsPickupOptions(state) && enabledPickupOptions(state).length > 0;

/** Customers choose from the back end's time slots. If false, the app may calculate times (`hasComputedTimes`). */
export function usesTimeSlots(state: RootState): boolean {
  if (isBrandIn(BRANDS_WITH_TIMESLOTS)) return true;
  if (isBrandIn(BRANDS_WITH_ASAP_TIMESLOTS)) return remoteConfig.showFutureOrder(state);
  if (user.orderOption(state) === EOrderOption.PICKUP) return checkout.pickupTimeslotsEnabled(state);
  return checkout.deliveryEnabled(state) ?? false;
}

// An order's times, here and in core's `select.checkout`:
//
// | name            | who sets it, and what for                                                             |
// | --------------- | ------------------------------------------------------------------------------------- |
// | scheduledTime   | the customer. `undefined` for ASAP                                                    |
// | restaurantTimes | the back end: the restaurant's free times                                             |
// | offeredTimes    | the same without past ones, or at Nobix the app's own list: what customers can choose |
// | asapTime        | the first offered time, if it is soon                                                 |
// | orderTime       | `scheduledTime` if it is still offered, or else the earliest time. Has a status       |
// | fulfillmentTime | the same without the status. Requests call it `requestedDateTime`                     |
// | readyTime       | the clock, plus the minutes for cooking and driving                                   |
// | handOverTime    | `orderTime` or `readyTime`: when the customer gets the food                           |
// | menuTime        | the same in whole minutes: dishes must be served then                                 |
// | pricingTime     | core's `fulfillmentTime`, only for noticing that a price is outdated                  |
// | promisedTime    | the back end, with the price (`select.tally`): what checkout shows for an ASAP order  |

/** Only tells whether an ASAP order is possible. */
export const isStoreOpenNow = deriveEachMinute(
  [user.store, user.orderOption],
  (store, option) => !!asapWindowAt(store, option),
);

/** True even if the customer has chosen delivery. */
export const isPickupOpenNow = deriveEachMinute(
  [user.store, user.orderAheadAvailable],
  (store, takesOrders) => takesOrders && !!asapWindowAt(store, EOrderOption.PICKUP),
);

/** True if the restaurant is still open, but takes no more orders of the selected kind (pickup or delivery). */
export const isPastLastOrder = deriveEachMinute([user.store, user.orderOption], (store, option) =>
  isAfterLastOrder(store, option),
);

/** As a timestamp. `undefined` if no ASAP order is possible. */
const asapUntil = deriveEachMinute([user.store, user.orderOption, user.storePreparationTime], getAsapDeadline);

const isSoon = (time: string | undefined, end: number | undefined): time is string =>
  !!time && end !== undefined && Date.parse(time) <= end;

/** Nobix's app calculates pickup times from the opening hours while the back end's time slots are off. */
const hasComputedTimes = (state: RootState) =>
  isBrandIn(BRANDS_WITH_CLIENT_SIDE_TIMESLOT_CALCULATION) &&
  !usesTimeSlots(state) &&
  user.orderOption(state) === EOrderOption.PICKUP;

const computedTimes = deriveEachMinute([user.store, user.storePreparationTime], (store, preparationTime) => {
  const now = Date.now();
  const times = getTimeIntervals(store, NOBIX_INTERVAL_STEP, now, preparationTime, now);
  // `times` only contains today's times. Other days may still have some, so an empty list means "not known".
  return times.length > 0 ? times : undefined;
});

const listedTimes = deriveEachMinute([checkout.restaurantTimes, asapUntil], (times, end) => {
  const ahead = times?.filter((time) => Date.parse(time) > Date.now());
  // If all listed times have passed, the list is outdated, such as after a week. It doesn't mean that nothing is free.
  if (times?.length && ahead?.length === 0) return undefined;
  // If the first time slot isn't soon, the restaurant is probably closed until then. Leave out this slot, because no
  // food is ready when the restaurant opens.
  const skipsFirstTime = isBrandIn(BRANDS_WITH_ASAP_TIMESLOTS) && !isSoon(ahead?.[0], end);
  return skipsFirstTime ? ahead?.slice(1) : ahead;
});

/** Without past times. `undefined` if the times aren't known. */
export function offeredTimes(state: RootState): string[] | undefined {
  if (usesTimeSlots(state)) return listedTimes(state);
  return user.store(state) && hasComputedTimes(state) ? computedTimes(state) : undefined;
}

/** Also empty if the times aren't known. */
export const times = (state: RootState): string[] => offeredTimes(state) ?? NO_ITEMS;

const asapTime = deriveEachMinute([offeredTimes, asapUntil, usesTimeSlots], (offered, end, cooksBySlots) => {
  const earliest = offered?.[0];
  if (isSoon(earliest, end)) return earliest;
  // Without known time slots, the restaurant's hours decide whether ASAP is possible.
  if (cooksBySlots && offered) return undefined;
  return end === undefined ? undefined : ASAP;
});

/** `status` tells whether the customer must choose another time. */
export const orderTime = deriveEachMinute(
  [checkout.scheduledTime, offeredTimes, asapTime],
  (scheduled, offered, soonest) => resolveOrderTime({ scheduled, offered, asapTime: soonest }),
);

/** An ISO string or `ASAP`. */
export const fulfillmentTime = (state: RootState): string => orderTime(state).time;

const MINUTE_MS = 60_000;

/** When the customer would get the order if it was placed now. */
const readyTime = deriveEachMinute([user.storePreparationTime, user.orderOption], (preparationTime, option) => {
  const minutes = preparationTime + (option === EOrderOption.DELIVERY ? DRIVING_MINUTES : 0);
  return new Date(Date.now() + minutes * MINUTE_MS).toISOString();
});

/** Always an ISO string, unlike `fulfillmentTime`, which can be `ASAP`. */
export const handOverTime = deriveEachMinute(
  [orderTime, readyTime, user.storePreparationTime],
  ({ time, status }, ready, preparationTime) => {
    // Most brands don't wait for an ASAP order's slot (`time`), unless the preparation time isn't known (0).
    const isReadySooner = status === 'asap' && preparationTime > 0 && !isBrandIn(BRANDS_WITH_TIMESLOTS);
    return isReadySooner || !isDateValid(time) ? ready : time;
  },
);

/** Dishes must be served at this time, when the customer gets the order. */
export const menuTime = deriveEachMinute([handOverTime], (time) =>
  // `isValidAtTime` ignores seconds, so a dish served until 10:30 could still be ordered for 10:30:20.
  new Date(Math.ceil(Date.parse(time) / MINUTE_MS) * MINUTE_MS).toISOString(),
);

/** Also true if the order has no time yet. Price requests would otherwise contain neither ASAP nor a time. */
export function isAsapSelected(state: RootState): boolean {
  const { time, status } = orderTime(state);
  return status === 'asap' || !isDateValid(time);
}

export const isOrderTimeValid = (state: RootState): boolean => ['scheduled', 'asap'].includes(orderTime(state).status);

/** Only times on the day of the pickup or delivery. */
export const timeslots = derive([times, fulfillmentTime, checkout.timeslotZone], (all, chosen, zone): string[] => {
  const day = inZone(chosen, zone);
  const start = day.startOf('day').toMillis();
  const end = day.endOf('day').toMillis();
  return all.filter((time) => Date.parse(time) >= start && Date.parse(time) <= end);
});
