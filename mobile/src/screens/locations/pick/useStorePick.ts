import {
  apptentiveEngageLocationChanged,
  isOrderAvailable,
  type RootState,
  type StoreInfo,
  type StoreState,
} from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useStore } from 'react-redux';
import { logLocationEngagement, logLocationOrderClick } from '../../../analytics/events/locations';
import { OPTIMIZELY_EVENTS } from '../../../analytics/experiments/experimentVocabulary';
import { useOptimizely } from '../../../analytics/experiments/useOptimizely';
import { ELocationEvent } from '../../../analytics/vocabulary/parameterValues';
import { BuildConfig } from '../../../config/BuildConfig';
import { isBrandIn } from '../../../config/brand';
import {
  BRANDS_WITH_AUTO_DISCOUNTS,
  SHOULD_LOAD_MENU_REWARDS_ON_LOCATION_CHANGE,
} from '../../../config/features/offers';
import { isScreenHasInStack } from '../../../config/navigation/navigationRef';
import type { LocationsParams } from '../../../config/navigation/params/locations';
import { EModalScreens } from '../../../config/navigation/routes';
import { useGetRewards } from '../../../hooks/rewards/useGetRewards';
import { createSession, useSession } from '../../../hooks/session/useSession';
import { useAppDispatch } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { getReturnDestination } from './destinations';
import { isCheckoutAboveTabs, openDestination } from './openDestination';
import { loadMenuThenRewards, selectPickupStore } from './pickSteps';
import { isPreviousPageEmpty, useOpenPageAfterChoice } from './useOpenPageAfterChoice';

export function useStorePick(params: LocationsParams) {
  const { viewDeals, viewFromOrderDetails, changeLocation } = params;
  const appStore = useStore<StoreState>();
  const dispatch = useAppDispatch();
  const { setSession } = useSession();
  const { handleAttributesTrack, handleEventTrack } = useOptimizely();
  const { getUserRewardsAsync } = useGetRewards();
  const moveOn = useOpenPageAfterChoice(params);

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

  // The restaurant's details page keeps this function as a route parameter, so it must read the latest values.
  return useEventCallback((store: StoreInfo) => {
    const before = appStore.getState();
    const brand = BuildConfig.BRAND;
    const isNewStore = store.storeId !== select.user.storeId(before);
    const wasDelivery = select.user.isDelivery(before);
    const wayBack = getReturnDestination({ brand, wasDelivery, isCheckoutAboveTabs: isCheckoutAboveTabs() });

    setSession(createSession());
    if (isOrderAvailable(store)) logOrderableStore(store, select.user.isLoggedIn(before));
    selectPickupStore(store, isNewStore, dispatch);
    if (!isNewStore) return openDestination(isPreviousPageEmpty(before) ? 'menu' : wayBack);

    followNewStore(store, before);
    if (!changeLocation) {
      moveOn(true);
      if (!viewDeals && !viewFromOrderDetails) void apptentiveEngageLocationChanged();
    } else if (isOrderAvailable(store)) {
      dispatch(changeLocation());
      openDestination(wayBack);
    } else {
      openDestination('bag');
    }
  });
}
