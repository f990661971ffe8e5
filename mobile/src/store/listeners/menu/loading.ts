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

/** Also the key of the load's cache entry. */
export const getMenuQueryArgs = (locationId: string) => ({
  locationId,
  includeAutoDiscounts: isBrandIn(BRANDS_WITH_AUTO_DISCOUNTS),
});

const isSchedulerOn = (state: RootState) =>
  select.applicationConfig.configSelector(state).disableUnavailableMenuService === false;

export const addPickStoreMenuDataListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({
    actionCreator: pickStoreAction,
    async effect({ payload: { storeId: locationId } }, { dispatch, getState, take }) {
      logSelectLocation(locationId, select.user.isLoggedIn(getState()));
      dispatch(initializeScheduler({ locationId }));
      if (isSchedulerOn(getState())) return;
      // Unforced, an earlier visit's answer would come from the cache and never reach the menu section.
      const load = dispatch(endpoints.getMenuData.initiate(getMenuQueryArgs(locationId), { forceRefetch: true }));
      // Screens read how the load went from its cache entry, which lasts as long as this subscription.
      await take(pickStoreAction.match);
      load.unsubscribe();
    },
  });

/** Keeps the chosen store's menu current, as soon as the configuration says so. After a start that may be a while. */
export const addInitializeSchedulerListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) => {
  startListening({
    actionCreator: initializeScheduler,
    async effect({ payload: { locationId } }, api) {
      const { cancelActiveListeners, condition, dispatch, getState } = api;
      // A late answer may be about a restaurant that the customer has left.
      const isChosen = () => !!locationId && select.user.storeId(getState()) === locationId;
      if (!isChosen()) return;
      cancelActiveListeners();
      if (!isSchedulerOn(getState())) {
        await condition((_action, state) => isSchedulerOn(state));
        if (!isChosen()) return;
      }
      // At once, since an open list closes when its dishes are missing and no load is under way.
      dispatch(getUnavailableMenuItemsAction({ storeId: locationId }));

      const { menuRefreshFrequency } = select.applicationConfig.configSelector(getState());
      const pollingInterval = clampInterval(menuRefreshFrequency, MIN_MENU_REFRESH_FREQUENCY);
      const load = dispatch(endpoints.getMenuData.initiate(getMenuQueryArgs(locationId), { forceRefetch: true }));
      await pollWhileStoreIsChosen(locationId, pollingInterval, load, api);
    },
  });

  // After a failed start the polls bring what is missing. Those of an earlier start go on by themselves.
  startListening({
    actionCreator: refreshMenuFailure,
    effect(_action, { dispatch, getState }) {
      const locationId = select.user.storeId(getState());
      const { isUninitialized } = endpoints.getMenuData.select(getMenuQueryArgs(locationId))(getState());
      if (isUninitialized) dispatch(initializeScheduler({ locationId }));
    },
  });
};
