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

/** Always use these arguments to load the menu, so that all callers share one cache entry. */
export const getMenuQueryArgs = (locationId: string) => ({
  locationId,
  includeAutoDiscounts: isBrandIn(BRANDS_WITH_AUTO_DISCOUNTS),
});

/** The scheduler polls the menu and its sold-out products. */
const isSchedulerOn = (state: RootState) =>
  select.applicationConfig.configSelector(state).disableUnavailableMenuService === false;

/** If `isSchedulerOn` returns true, `addInitializeSchedulerListener` loads the menu instead. */
export const addPickStoreMenuDataListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({
    actionCreator: pickStoreAction,
    async effect({ payload: { storeId: locationId } }, { dispatch, getState, take }) {
      logSelectLocation(locationId, select.user.isLoggedIn(getState()));
      dispatch(initializeScheduler({ locationId }));
      if (isSchedulerOn(getState())) return;
      // The menu slice only reacts to new responses, and would miss a menu from the cache.
      const load = dispatch(endpoints.getMenuData.initiate(getMenuQueryArgs(locationId), { forceRefetch: true }));
      // Without a subscription, RTK Query would delete the loading state that screens read.
      await take(pickStoreAction.match);
      load.unsubscribe();
    },
  });

/** Doesn't start the scheduler until the configuration sets `disableUnavailableMenuService` to `false`. */
export const addInitializeSchedulerListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) => {
  startListening({
    actionCreator: initializeScheduler,
    async effect({ payload: { locationId } }, api) {
      const { cancelActiveListeners, condition, dispatch, getState } = api;
      // Call this again after an `await`, because the customer may have chosen another restaurant in the meantime.
      const isChosen = () => !!locationId && select.user.storeId(getState()) === locationId;
      if (!isChosen()) return;
      cancelActiveListeners();
      // If the scheduler is already on, `condition` would still wait for the next action, and delay the menu.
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

  // `refreshMenu` can fail before it has requested the menu. The scheduler then requests the menu instead.
  startListening({
    actionCreator: refreshMenuFailure,
    effect(_action, { dispatch, getState }) {
      const locationId = select.user.storeId(getState());
      const { isUninitialized } = endpoints.getMenuData.select(getMenuQueryArgs(locationId))(getState());
      if (isUninitialized) dispatch(initializeScheduler({ locationId }));
    },
  });
};
