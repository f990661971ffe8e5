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

/** Loads the times of a restaurant that was restored or picked, also when pickup and delivery change places. */
const addTimeSlotsListener: ListenerRegistrar = (startListening, _config, _slices, queryApi) =>
  startListening({
    predicate: (_action, state, before) => timeSlotInputs(state) !== timeSlotInputs(before),
    effect: (_action, { dispatch, getState }) => loadTimeSlots(queryApi, dispatch, getState()),
  });

/** More than the quarter of an hour after which an open checkout loads them together with its price. */
const TIME_SLOTS_RELOAD_MS = 16 * 60_000;

/**
 * Times fill up and run out while the app is open. The wait counts from the last answer: by the clock, the phones of all
 * customers would ask in the same moment.
 */
const addTimeSlotsRefreshListener: ListenerRegistrar = (startListening, _config, _slices, queryApi) =>
  startListening({
    matcher: isAnyOf(queryApi.endpoints.getTimeSlots.matchFulfilled, queryApi.endpoints.getTimeSlots.matchRejected),
    async effect(_action, { cancelActiveListeners, delay, dispatch, getState }) {
      cancelActiveListeners();
      await delay(TIME_SLOTS_RELOAD_MS);
      // The return to the app loads them anyway.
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
      // Nobix's own text for a change says that a store was selected, which is not what happened here.
      if (isBrandIn(BRANDS_WITH_SHOW_PICK_UP_NOTIFICATION)) showToast(t(textKey, { ns: 'DEFAULT' }));
      const time = select.checkout.fulfillmentTime(getState());
      logChangeTime({ time, date: time, isDelivery });
    },
  });

/** Tells of another restaurant once its menu is there. */
const addLocationChangeListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({
    predicate: (action, state, before) =>
      select.user.storeId(state) !== select.user.storeId(before) && !isFirstRestore(action, state, before),
    async effect(action, { getState, take }) {
      // For a delivery, the answer about its address has its own toast.
      if (!select.user.storeId(getState()) || select.user.isDelivery(getState())) return;
      await take(isAnyOf(endpoints.getMenuData.matchFulfilled, matchFailed(endpoints.getMenuData)));
      const endsDelivery = pickStoreAction.match(action) && action.meta.endsDelivery;
      showToast(t(endsDelivery ? 'locations.nowForPickup' : 'locations.pickupLocationChanged'));
    },
  });

/** The option that the app presets counts from the first price of a visit on. */
const reportedPickupOption = (state: RootState) =>
  state.tally.requestId ? select.checkout.selectedOptionForPickUp(state) : state.checkout.selectedOptionForPickUp;

const addPickupOptionListener: ListenerRegistrar = (startListening) =>
  startListening({
    predicate: (_action, state, before) => reportedPickupOption(state) !== reportedPickupOption(before),
    effect(_action, { getState }) {
      const option = reportedPickupOption(getState());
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
