import {
  getUnavailableMenuItemsAction,
  initializeScheduler,
  type ListenerRegistrar,
  MIN_MENU_REFRESH_FREQUENCY,
  pickStoreAction,
  type RootState,
  refreshMenuFailure,
} from '@corvane/core';
import { logSelectLocation } from '../../../analytics/events/locations';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_AUTO_DISCOUNTS } from '../../../config/features/offers';
import { select } from '../../select/select';
import { clampInterval } from './clampInterval';
import { pollWhileStoreIsChosen } from './pollWhileStoreIsChosen';

/** Load the menu with these arguments, so that all callers share one cache entry. */
export const getMenuQueryArgs = (locationId: string) => ({
  locationId,
  includeAutoDiscounts: isBrandIn(BRANDS_WITH_AUTO_DISCOUNTS),
});

/** True if the configuration turns on the scheduler, which polls the menu and its sold-out products. */
const isSchedulerOn = (state: RootState) =>
  select.applicationConfig.configSelector(state).disableUnavailableMenuService === false;

/**
 * Loads the menu after `pickStoreAction`, which selects a store or updates the selected store's data. If
 * `isSchedulerOn` returns true, `addInitializeSchedulerListener` loads the menu instead, and polls it.
 */
export const addPickStoreMenuDataListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({
    actionCreator: pickStoreAction,
    async effect({ payload: { storeId: locationId } }, { dispatch, getState, take }) {
      logSelectLocation(locationId, select.user.isLoggedIn(getState()));
      dispatch(initializeScheduler({ locationId }));
      if (isSchedulerOn(getState())) return;
      // Always send a new request. The menu slice only reacts to new responses, and would miss a menu from the cache.
      const load = dispatch(endpoints.getMenuData.initiate(getMenuQueryArgs(locationId), { forceRefetch: true }));
      // Keep the subscription until the next `pickStoreAction`. Without a subscription, RTK Query would delete the
      // loading state that screens read.
      await take(pickStoreAction.match);
      load.unsubscribe();
    },
  });

/**
 * Starts the scheduler, which polls the chosen store's menu and sold-out products. Doesn't start until the
 * configuration sets `disableUnavailableMenuService` to `false`.
 */
export const addInitializeSchedulerListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) => {
  startListening({
    actionCreator: initializeScheduler,
    async effect({ payload: { locationId } }, api) {
      const { cancelActiveListeners, condition, dispatch, getState } = api;
      // Call this again after an `await`, because the customer may have chosen another restaurant in the meantime.
      const isChosen = () => !!locationId && select.user.storeId(getState()) === locationId;
      if (!isChosen()) return;
      cancelActiveListeners();
      // Don't call `condition` if the scheduler is already on. `condition` would still wait for the next action, and
      // delay the menu.
      if (!isSchedulerOn(getState())) {
        await condition((_action, state) => isSchedulerOn(state));
        if (!isChosen()) return;
      }
      dispatch(getUnavailableMenuItemsAction({ storeId: locationId }));

      const { menuRefreshFrequency } = select.applicationConfig.configSelector(getState());
      const pollingInterval = clampInterval(menuRefreshFrequency, MIN_MENU_REFRESH_FREQUENCY);
      const load = dispatch(endpoints.getMenuData.initiate(getMenuQueryArgs(locationId), { forceRefetch: true }));
      await pollWhileStoreIsChosen(locationId, pollingInterval, load, api);
    },
  });

  // `refreshMenu` can fail before it has requested the menu. Then start the scheduler, which requests the menu and
  // keeps it up to date.
  startListening({
    actionCreator: refreshMenuFailure,
    effect(_action, { dispatch, getState }) {
      const locationId = select.user.storeId(getState());
      const { isUninitialized } = endpoints.getMenuData.select(getMenuQueryArgs(locationId))(getState());
      if (isUninitialized) dispatch(initializeScheduler({ locationId }));
    },
  });
};
