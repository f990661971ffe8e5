import { hasPickupOptionMap } from '../domain/constants/fulfillment';
import { EOrderOption, EPickUpOptions } from '../domain/enums/orders';
import { isDateValid } from '../rules/time/compareTimes';
import { resolveOrderTime } from '../rules/time/orderTime';
import type { RootState } from '../store/RootState';
import { derive, deriveEachMinute } from './derive';
import { store, storeTimezone } from './user/chosenStore';
import { orderOption } from './user/delivery';

export const checkoutState = (state: RootState) => state.checkout;

/** The earliest pickup time, or "" if the app doesn't know it. */
export const nextAvailableTimeslot = (state: RootState) => checkoutState(state).nextAvailableTimeslot ?? '';
/**
 * True if pickup orders use the back end's time slots. In `mobile`, use `select.checkout.usesTimeSlots` instead,
 * because some brands ignore this value.
 */
export const pickupTimeslotsEnabled = (state: RootState) => checkoutState(state).pickupTimeslotsEnabled ?? false;

/** The selected tip option, with its amount. `undefined` if no option is selected. */
export const selectedTip = (state: RootState) => checkoutState(state).tips?.selected;
/** True if the customer has chosen, changed or declined the tip. */
export const isTipChosenByCustomer = (state: RootState) => !!checkoutState(state).tips?.isCustomers;
/** The selected amount for topping up a gift card. */
export const selectedReloadAmount = (state: RootState) => checkoutState(state).reloadAmount?.selected;

/**
 * Whether delivery orders use the back end's time slots, not whether delivery is possible. In `mobile`, use
 * `select.checkout.usesTimeSlots` instead, because some brands ignore this value.
 */
export const deliveryEnabled = (state: RootState) => checkoutState(state).deliveryEnabled;
/** The message about pickup for the checkout page, from the content system (CMS). */
export const pickupInfo = (state: RootState) => checkoutState(state).pickupInfo;
/** The message about delivery for the checkout page, from the content system (CMS). */
export const deliveryInfo = (state: RootState) => checkoutState(state).deliveryInfo;
/**
 * All pickup options of the brand, such as the drive-through. `restaurantPickUpOptions` only contains the selected
 * restaurant's options.
 */
export const pickupOptions = (state: RootState) => checkoutState(state).pickupOptions;
/**
 * The pickup option that the customer has chosen, such as `STALL`. It may be unavailable, so use
 * `select.checkout.selectedOptionForPickUp` in `mobile` for the order.
 */
export const chosenPickUpOption = (state: RootState) => checkoutState(state).selectedOptionForPickUp;
/** How the driver shall hand over the order. Empty or `undefined` if the customer hasn't chosen an option. */
export const chosenDeliveryOption = (state: RootState) => checkoutState(state).selectedOptionForDelivery;

const slots = (state: RootState) => checkoutState(state).timeslots?.[orderOption(state)];
const slotTimes = (state: RootState) => slots(state)?.times;
const nextPickup = (state: RootState) =>
  orderOption(state) === EOrderOption.PICKUP ? nextAvailableTimeslot(state) : '';

/** The time zone of the time slots, or `undefined` if it isn't known. */
export const timezone = (state: RootState) => slots(state)?.timezone;
/** The time zone of the time slots, or else the store's. */
export const timeslotZone = (state: RootState) => timezone(state) || storeTimezone(state);

/** The pickup or delivery time that the customer has chosen. `undefined` for ASAP, which is the default. */
export const scheduledTime = derive([(state) => checkoutState(state).fulfillmentTime], (chosen) =>
  isDateValid(chosen) ? chosen : undefined,
);

/**
 * The pickup or delivery times that the restaurant offers for this order, earliest first. `undefined` if not known. Can
 * contain past times.
 */
export const restaurantTimes = derive([slotTimes, nextPickup, scheduledTime], (all, next, scheduled) => {
  // An empty list means that the restaurant takes no orders, even if it knows when it opens again.
  if (!next || all?.length === 0) return all;
  // If the time slots are unknown, include the time that the customer has chosen. Otherwise, the app would treat it as
  // unavailable.
  const others = all ?? (scheduled ? [scheduled] : []);
  return [next, ...others.filter((time) => Date.parse(time) > Date.parse(next))];
});

/** True if the app knows a time that the restaurant offers for this order. This time may have passed. */
export const hasAvailableTimeForOrder = (state: RootState) => !!restaurantTimes(state)?.length;

/**
 * The order's pickup or delivery time, used to notice an outdated price. Don't display this time, because it ignores
 * the opening hours. Use `select.checkout.fulfillmentTime` in `mobile` instead.
 */
export const pricingTime = deriveEachMinute(
  [scheduledTime, restaurantTimes],
  (scheduled, offered) => resolveOrderTime({ scheduled, offered }).time,
);

/**
 * The pickup options that the selected restaurant offers. `PICKUP` (normal pickup) always has `featureFlag: false`
 * here, because restaurants have no flag for it. For the options that customers can use, see
 * `select.checkout.enabledPickupOptions` in `mobile`.
 */
export const restaurantPickUpOptions = derive([pickupOptions, store], (options = [], chosen) => {
  const offered = new Set<string>(chosen?.services?.map(({ serviceType }) => serviceType));
  return options
    .filter(({ enabled, serviceType }) => enabled && serviceType in EPickUpOptions && offered.has(serviceType))
    .map((option) => {
      const feature = hasPickupOptionMap[option.serviceType];
      return { ...option, featureFlag: (feature && chosen?.features?.[feature]) ?? false };
    });
});
