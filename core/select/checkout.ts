import { hasPickupOptionMap } from '../domain/constants/fulfillment';
import { EOrderOption, EPickUpOptions } from '../domain/enums/orders';
import { isDateValid } from '../rules/time/compareTimes';
import { resolveOrderTime } from '../rules/time/orderTime';
import type { RootState } from '../store/RootState';
import { derive, deriveEachMinute } from './derive';
import { store, storeTimezone } from './user/chosenStore';
import { orderOption } from './user/delivery';

export const checkoutState = (state: RootState) => state.checkout;

/** "" if the app doesn't know the time. */
export const nextAvailableTimeslot = (state: RootState) => checkoutState(state).nextAvailableTimeslot ?? '';
/** In `mobile`, use `select.checkout.usesTimeSlots` instead, because some brands ignore this value. */
export const pickupTimeslotsEnabled = (state: RootState) => checkoutState(state).pickupTimeslotsEnabled ?? false;

export const selectedTip = (state: RootState) => checkoutState(state).tips?.selected;
/** True if the customer has chosen, changed or declined the tip. */
export const isTipChosenByCustomer = (state: RootState) => !!checkoutState(state).tips?.isCustomers;
/** For topping up a gift card. */
export const selectedReloadAmount = (state: RootState) => checkoutState(state).reloadAmount?.selected;

/** Whether deliveries use time slots, not whether they are possible. In `mobile`, use `usesTimeSlots` instead. */
export const deliveryEnabled = (state: RootState) => checkoutState(state).deliveryEnabled;
/** The editors' message on the checkout page. */
export const pickupInfo = (state: RootState) => checkoutState(state).pickupInfo;
export const deliveryInfo = (state: RootState) => checkoutState(state).deliveryInfo;
/** All options of the brand. The selected restaurant's options are in `restaurantPickUpOptions`. */
export const pickupOptions = (state: RootState) => checkoutState(state).pickupOptions;
/** Can be unavailable. For the order, use `select.checkout.selectedOptionForPickUp` in `mobile`. */
export const chosenPickUpOption = (state: RootState) => checkoutState(state).selectedOptionForPickUp;
/** How the driver shall hand over the order. Empty or `undefined` if the customer hasn't chosen an option. */
export const chosenDeliveryOption = (state: RootState) => checkoutState(state).selectedOptionForDelivery;

const slots = (state: RootState) => checkoutState(state).timeslots?.[orderOption(state)];
const slotTimes = (state: RootState) => slots(state)?.times;
const nextPickup = (state: RootState) =>
  orderOption(state) === EOrderOption.PICKUP ? nextAvailableTimeslot(state) : '';

export const timezone = (state: RootState) => slots(state)?.timezone;
export const timeslotZone = (state: RootState) => timezone(state) || storeTimezone(state);

/** `undefined` for ASAP, which is the default. */
export const scheduledTime = derive([(state) => checkoutState(state).fulfillmentTime], (chosen) =>
  isDateValid(chosen) ? chosen : undefined,
);

/** Earliest first. Can contain past times. `undefined` if the restaurant's times aren't known. */
export const restaurantTimes = derive([slotTimes, nextPickup, scheduledTime], (all, next, scheduled) => {
  // An empty list means that the restaurant takes no orders, even if it knows when it opens again.
  if (!next || all?.length === 0) return all;
  // If the time slots are unknown, keep the chosen time. Otherwise, the app would treat it as unavailable.
  const others = all ?? (scheduled ? [scheduled] : []);
  return [next, ...others.filter((time) => Date.parse(time) > Date.parse(next))];
});

/** True even if the known time has passed. */
export const hasAvailableTimeForOrder = (state: RootState) => !!restaurantTimes(state)?.length;

/** Only for noticing an outdated price. To display the time, use `select.checkout.fulfillmentTime` in `mobile`. */
export const pricingTime = deriveEachMinute(
  [scheduledTime, restaurantTimes],
  (scheduled, offered) => resolveOrderTime({ scheduled, offered }).time,
);

/** `PICKUP` always has `featureFlag: false` here. In `mobile`, use `select.checkout.enabledPickupOptions`. */
export const restaurantPickUpOptions = derive([pickupOptions, store], (options = [], chosen) => {
  const offered = new Set<string>(chosen?.services?.map(({ serviceType }) => serviceType));
  return options
    .filter(({ enabled, serviceType }) => enabled && serviceType in EPickUpOptions && offered.has(serviceType))
    .map((option) => {
      const feature = hasPickupOptionMap[option.serviceType];
      return { ...option, featureFlag: (feature && chosen?.features?.[feature]) ?? false };
    });
});
