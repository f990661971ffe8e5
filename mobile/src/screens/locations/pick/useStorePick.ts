import {
  addMultipleToBag,
  apptentiveEngageLocationChanged,
  isOrderAvailable,
  type RootState,
  type StoreInfo,
  type StoreState,
} from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useStore } from 'react-redux';
import { logDealsViewDeals } from '../../../analytics/events/deals';
import { logLocationEngagement, logLocationOrderClick } from '../../../analytics/events/locations';
import { logReOrderFromOrderHistory } from '../../../analytics/events/orders';
import { OPTIMIZELY_EVENTS } from '../../../analytics/experiments/experimentVocabulary';
import { REDEEM_DEAL_INSTORE_FLAG } from '../../../analytics/experiments/flags';
import { useOptimizely } from '../../../analytics/experiments/useOptimizely';
import { ELocationEvent } from '../../../analytics/vocabulary/parameterValues';
import { BuildConfig } from '../../../config/BuildConfig';
import { isBrandIn } from '../../../config/brand';
import { LINE_EQUALITY } from '../../../config/constants/bag';
import {
  BRANDS_WITH_AUTO_DISCOUNTS,
  SHOULD_LOAD_MENU_REWARDS_ON_LOCATION_CHANGE,
} from '../../../config/features/offers';
import { isScreenHasInStack } from '../../../config/navigation/navigationRef';
import type { LocationsParams } from '../../../config/navigation/params/locations';
import { EModalScreens } from '../../../config/navigation/routes';
import { useGetRewards } from '../../../hooks/rewards/useGetRewards';
import { sessionStartingNow, useSession } from '../../../hooks/session/useSession';
import { useAppDispatch } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { afterNewStore, afterReturn } from './destinations';
import { goTo, isCheckoutAboveTabs } from './goTo';
import { loadMenuThenRewards, startPickupAt } from './pickSteps';

/** The store list's pick: makes a store the customer's, then moves on to what the list was opened for. */
export function useStorePick(params: LocationsParams, openedFrom?: string) {
  const { viewDeals, viewFromOrderDetails, changeLocation, isReordering = false, reorderData } = params;
  const appStore = useStore<StoreState>();
  const dispatch = useAppDispatch();
  const { setSession } = useSession();
  const { handleAttributesTrack, handleEventTrack, getFlagDecision } = useOptimizely();
  const { getUserRewardsAsync } = useGetRewards();

  function logOrderableStore({ storeId }: StoreInfo, isLoggedIn: boolean) {
    handleAttributesTrack({ location_selection: storeId });
    handleEventTrack(OPTIMIZELY_EVENTS.SELECT_LOCATION_CLICK, { location_selection: storeId });
    logLocationOrderClick(storeId, isLoggedIn);
  }

  function followNewStore(store: StoreInfo, before: RootState) {
    const hasRewards = select.user.isLoggedIn(before) || isBrandIn(BRANDS_WITH_AUTO_DISCOUNTS);
    const isInCheckout = isScreenHasInStack(EModalScreens.CHECKOUT);
    if (!isInCheckout && hasRewards && isBrandIn(SHOULD_LOAD_MENU_REWARDS_ON_LOCATION_CHANGE)) {
      loadMenuThenRewards(store, dispatch, getUserRewardsAsync);
    }
    logLocationEngagement(ELocationEvent.STORE_SELECTION, store.displayName, store.storeId);
  }

  function addReorderedLines() {
    if (!isReordering || !reorderData) return;
    dispatch(addMultipleToBag(reorderData.addToBagItems, LINE_EQUALITY));
    logReOrderFromOrderHistory(reorderData.confirmationNumber, EModalScreens.LOCATIONS);
  }

  // Its identity never changes, so it can travel in a route parameter.
  return useEventCallback((store: StoreInfo) => {
    const before = appStore.getState();
    const brand = BuildConfig.BRAND;
    const isNewStore = store.storeId !== select.user.storeId(before);
    const wasDelivery = select.user.isDelivery(before);
    const wayBack = afterReturn({ brand, wasDelivery, isCheckoutAboveTabs: isCheckoutAboveTabs() });

    setSession(sessionStartingNow());
    if (isOrderAvailable(store)) logOrderableStore(store, select.user.isLoggedIn(before));
    startPickupAt(store, isNewStore, dispatch);
    if (!isNewStore) return goTo(wayBack);

    followNewStore(store, before);
    if (viewDeals) {
      viewDeals();
      logDealsViewDeals();
    } else if (viewFromOrderDetails) {
      goTo('back');
    } else if (!changeLocation) {
      addReorderedLines();
      const redeemsInStore = getFlagDecision(REDEEM_DEAL_INSTORE_FLAG);
      goTo(afterNewStore({ ...params, brand, openedFrom, redeemsInStore }), { isReordering, openedFrom });
      void apptentiveEngageLocationChanged();
    } else if (isOrderAvailable(store)) {
      dispatch(changeLocation());
      goTo(wayBack);
    } else {
      goTo('bag');
    }
  });
}
