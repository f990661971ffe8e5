import {
  type ListenerRegistrar,
  matchFailed,
  pickStoreAction,
  type RootState,
  setFulfillmentTimeAction,
} from '@corvane/core';
import { appState } from '@corvane/platform';
import { showToast } from '@corvane/ui-kit';
import { isAnyOf } from '@reduxjs/toolkit';
import { logChangeTime, logPickupOptionEvent } from '../../../analytics/events/fulfillment';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_SHOW_PICK_UP_NOTIFICATION } from '../../../config/features/hours';
import { t } from '../../../locales/t';
import { select } from '../../select/select';
import { isFirstRestore } from '../isFirstRestore';
import { loadTimeSlots } from './loadTimeSlots';

const timeSlotInputs = (state: RootState) =>
  [select.user.storeId, select.user.orderOption, select.checkout.usesTimeSlots]
    .map((selector) => selector(state))
    .join();

const addTimeSlotsListener: ListenerRegistrar = (startListening, _config, _slices, queryApi) =>
  startListening({
    predicate: (_action, state, before) => timeSlotInputs(state) !== timeSlotInputs(before),
    effect: (_action, { dispatch, getState }) => loadTimeSlots(queryApi, dispatch, getState()),
  });

/** Any other reload of the time slots restarts this delay. */
const TIME_SLOTS_RELOAD_MS = 16 * 60_000;

/** Slots can become full or expire while the app is open. */
const addTimeSlotsRefreshListener: ListenerRegistrar = (startListening, _config, _slices, queryApi) =>
  startListening({
    matcher: isAnyOf(queryApi.endpoints.getTimeSlots.matchFulfilled, queryApi.endpoints.getTimeSlots.matchRejected),
    async effect(_action, { cancelActiveListeners, delay, dispatch, getState }) {
      cancelActiveListeners();
      // Don't reload at fixed times of the day, or all phones would send their requests at the same moment.
      await delay(TIME_SLOTS_RELOAD_MS);
      // In the background, no reload is needed, because the app also loads the slots when the customer returns.
      if (appState.current() !== 'background') loadTimeSlots(queryApi, dispatch, getState());
    },
  });

const addChangedTimeListener: ListenerRegistrar = (startListening) =>
  startListening({
    predicate: (action, { checkout }, before) =>
      setFulfillmentTimeAction.match(action) &&
      !action.meta?.shouldSkipTimeValidation &&
      checkout.fulfillmentTime !== before.checkout.fulfillmentTime,
    effect(_action, { getState }) {
      const isDelivery = select.user.isDelivery(getState());
      const textKey = isDelivery ? 'locations.deliveryLocationChanged' : 'locations.pickupLocationChanged';
      // Nobix's own pickup text, "Store has been selected", would be wrong for a new time.
      if (isBrandIn(BRANDS_WITH_SHOW_PICK_UP_NOTIFICATION)) showToast(t(textKey, { ns: 'DEFAULT' }));
      const time = select.checkout.fulfillmentTime(getState());
      logChangeTime({ time, date: time, isDelivery });
    },
  });

/** Confirms a newly selected pickup restaurant, after the request for the restaurant's menu has ended. */
const addLocationChangeListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({
    predicate: (action, state, before) =>
      select.user.storeId(state) !== select.user.storeId(before) && !isFirstRestore(action, state, before),
    async effect(action, { getState, take }) {
      // For a delivery, `locationListeners.ts` shows a toast after the back end has checked the address.
      if (!select.user.storeId(getState()) || select.user.isDelivery(getState())) return;
      await take(isAnyOf(endpoints.getMenuData.matchFulfilled, matchFailed(endpoints.getMenuData)));
      const endsDelivery = pickStoreAction.match(action) && action.meta.endsDelivery;
      showToast(t(endsDelivery ? 'locations.nowForPickup' : 'locations.pickupLocationChanged'));
    },
  });

function getPickupOptionToLog(state: RootState) {
  const chosenOption = state.checkout.selectedOptionForPickUp;
  // Before checkout requests a price, the customer hasn't seen the default pickup option, so don't log it.
  const isPriceRequested = !!state.tally.requestId;
  return isPriceRequested ? select.checkout.selectedOptionForPickUp(state) : chosenOption;
}

const addPickupOptionListener: ListenerRegistrar = (startListening) =>
  startListening({
    predicate: (_action, state, before) => getPickupOptionToLog(state) !== getPickupOptionToLog(before),
    effect(_action, { getState }) {
      const option = getPickupOptionToLog(getState());
      if (option) logPickupOptionEvent(option);
    },
  });

export const checkoutListeners = [
  addTimeSlotsListener,
  addTimeSlotsRefreshListener,
  addChangedTimeListener,
  addLocationChangeListener,
  addPickupOptionListener,
];
