import { apptentiveEngageLocationChanged, type StoreInfo, type StoreState } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useStore } from 'react-redux';
import { BuildConfig } from '../../../config/BuildConfig';
import { isBrandIn } from '../../../config/brand';
import { SHOULD_LOAD_MENU_REWARDS_ON_LOCATION_CHANGE } from '../../../config/features/offers';
import { isScreenHasInStack } from '../../../config/navigation/navigationRef';
import { EModalScreens } from '../../../config/navigation/routes';
import { useGetRewards } from '../../../hooks/rewards/useGetRewards';
import { useAppDispatch } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { getDestinationAfterFavorite } from './destinations';
import { isCheckoutAboveTabs, openDestination } from './openDestination';
import { loadMenuThenRewards, selectPickupStore } from './pickSteps';

/** `LocationsScreen` uses `useStorePick` instead. */
export function useFavoriteStorePick() {
  const appStore = useStore<StoreState>();
  const dispatch = useAppDispatch();
  const { getUserRewardsAsync } = useGetRewards();

  return useEventCallback((store: StoreInfo) => {
    const before = appStore.getState();
    const isNewStore = store.storeId !== select.user.storeId(before);
    const loadsRewards = isBrandIn(SHOULD_LOAD_MENU_REWARDS_ON_LOCATION_CHANGE) && select.user.isLoggedIn(before);

    selectPickupStore(store, isNewStore, dispatch);
    if (isNewStore && loadsRewards && !isScreenHasInStack(EModalScreens.CHECKOUT)) {
      loadMenuThenRewards(store, dispatch, getUserRewardsAsync);
    }

    const way = getDestinationAfterFavorite({
      brand: BuildConfig.BRAND,
      isNewStore,
      isCheckoutAboveTabs: isCheckoutAboveTabs(),
    });
    openDestination(way, { redirectScreen: 'FAVORITE_LOCATIONS' });
    if (isNewStore) void apptentiveEngageLocationChanged();
  });
}
