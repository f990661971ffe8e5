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

/**
 * Returns the arguments for `getMenuData`. Use the same ones everywhere, because they are the key of its cache entry.
 */
export const getMenuQueryArgs = (locationId: string) => ({
  locationId,
  includeAutoDiscounts: isBrandIn(BRANDS_WITH_AUTO_DISCOUNTS),
});

const isSchedulerOn = (state: RootState) =>
  select.applicationConfig.configSelector(state).disableUnavailableMenuService === false;

/** Loads the menu after each `pickStoreAction`: when a store is picked, or when the chosen store's data has changed. */
export const addPickStoreMenuDataListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({
    actionCreator: pickStoreAction,
    async effect({ payload: { storeId: locationId } }, { dispatch, getState, take }) {
      logSelectLocation(locationId, select.user.isLoggedIn(getState()));
      dispatch(initializeScheduler({ locationId }));
      if (isSchedulerOn(getState())) return;
      // Force the request. A cached response of an earlier visit wouldn't reach the menu slice.
      const load = dispatch(endpoints.getMenuData.initiate(getMenuQueryArgs(locationId), { forceRefetch: true }));
      // Stay subscribed until another store is picked, because screens read the state of the load from the query's
      // cache entry.
      await take(pickStoreAction.match);
      load.unsubscribe();
    },
  });

/**
 * Polls the chosen store's menu and its sold-out products. Starts when the configuration allows it, which may be a
 * while after the app's start.
 */
export const addInitializeSchedulerListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) => {
  startListening({
    actionCreator: initializeScheduler,
    async effect({ payload: { locationId } }, api) {
      const { cancelActiveListeners, condition, dispatch, getState } = api;
      // Check this after each wait, because the customer may have chosen another restaurant.
      const isChosen = () => !!locationId && select.user.storeId(getState()) === locationId;
      if (!isChosen()) return;
      cancelActiveListeners();
      if (!isSchedulerOn(getState())) {
        await condition((_action, state) => isSchedulerOn(state));
        if (!isChosen()) return;
      }
      // Add no `await` before the menu's request below. If the stored menu lacks the category that the customer has
      // open, its page closes, unless a menu is being loaded.
      dispatch(getUnavailableMenuItemsAction({ storeId: locationId }));

      const { menuRefreshFrequency } = select.applicationConfig.configSelector(getState());
      const pollingInterval = clampInterval(menuRefreshFrequency, MIN_MENU_REFRESH_FREQUENCY);
      const load = dispatch(endpoints.getMenuData.initiate(getMenuQueryArgs(locationId), { forceRefetch: true }));
      await pollWhileStoreIsChosen(locationId, pollingInterval, load, api);
    },
  });

  // If the menu couldn't be loaded at the app's start, begin to poll it now, unless the polling has already begun.
  startListening({
    actionCreator: refreshMenuFailure,
    effect(_action, { dispatch, getState }) {
      const locationId = select.user.storeId(getState());
      const { isUninitialized } = endpoints.getMenuData.select(getMenuQueryArgs(locationId))(getState());
      if (isUninitialized) dispatch(initializeScheduler({ locationId }));
    },
  });
};
