import {
  apptentiveEngageLocationChanged,
  pickStoreAction,
  type StoreState,
  setFulfillmentTimeAction,
} from '@corvane/core';
import { useStore } from 'react-redux';
import { BuildConfig } from '../../../config/BuildConfig';
import { isBrandIn } from '../../../config/brand';
import { SHOULD_LOAD_MENU_REWARDS_ON_LOCATION_CHANGE } from '../../../config/features/offers';
import { isScreenHasInStack } from '../../../config/navigation/navigationRef';
import { EModalScreens } from '../../../config/navigation/routes';
import { useGetRewards } from '../../../hooks/rewards/useGetRewards';
import { useAppDispatch } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { afterFavorite } from './destinations';
import { goTo, isCheckoutAboveTabs } from './goTo';
import { loadMenu, loadMenuThenRewards, startPickupAt } from './pickSteps';
import { useOnePickAtATime } from './useOnePickAtATime';

/** The favourites' pick. Unlike the list's, it keeps the shopping session and the pickup option, and logs nothing. */
export function useFavoriteStorePick() {
  const appStore = useStore<StoreState>();
  const dispatch = useAppDispatch();
  const { getUserRewardsAsync } = useGetRewards();

  return useOnePickAtATime(async (store, isInFront) => {
    const before = appStore.getState();
    const isNewStore = store.storeId !== select.user.storeId(before);
    const loadsRewards = isBrandIn(SHOULD_LOAD_MENU_REWARDS_ON_LOCATION_CHANGE) && select.user.isLoggedIn(before);

    if (select.checkout.getBrandsWithTimeSlots(before)) dispatch(setFulfillmentTimeAction(''));
    startPickupAt(store, dispatch);
    if (isNewStore) {
      dispatch(pickStoreAction(store));
      if (isScreenHasInStack(EModalScreens.CHECKOUT)) await loadMenu(store, dispatch);
      else if (loadsRewards) loadMenuThenRewards(store, dispatch, getUserRewardsAsync);
    }

    const way = afterFavorite({ brand: BuildConfig.BRAND, isNewStore, isCheckoutAboveTabs: isCheckoutAboveTabs() });
    if (isInFront()) goTo(way, { redirectScreen: 'FAVORITE_LOCATIONS' });
    if (isNewStore) void apptentiveEngageLocationChanged();
  });
}
