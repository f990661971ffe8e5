import {
  type MenuProducts,
  mapAutoDiscountsOnMenu,
  type RootState,
  resetHappyHourPrices,
  type StoreState,
} from '@corvane/core';
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { logDisplayRewardError } from '../../analytics/events/errors';
import { useBrandFlag } from '../../config/Flag';
import { SHOULD_MAP_MENU_AUTODISCOUNTS_ON_REWARDS_CHANGE } from '../../config/features/offers';
import { queryApi, slices } from '../../store/appStore';
import { select } from '../../store/select/select';

const { useLazyGetUserRewardsQuery } = queryApi.hooks;

/** From the regular prices, so that a discount that has ended leaves no price behind. */
function withActiveDiscounts(state: RootState): MenuProducts {
  return mapAutoDiscountsOnMenu(
    resetHappyHourPrices(select.menu.products(state)),
    select.user.activeAutoDiscounts(state),
    select.user.store(state)?.metadata?.locationDiscountDown,
  );
}

/** Loads the customer's offers and certificates. A failure is logged and shows in the call's state; it is never thrown. */
export function useGetRewards() {
  const appStore = useStore<StoreState>();
  const repricesMenu = useBrandFlag(SHOULD_MAP_MENU_AUTODISCOUNTS_ON_REWARDS_CHANGE);
  const [loadRewards, call] = useLazyGetUserRewardsQuery();

  // Once it has asked, the hook follows the shared cache entry, and so also the answers that others asked for.
  const answerId = call.isSuccess && !call.isFetching ? call.requestId : undefined;
  useEffect(() => {
    if (repricesMenu && answerId)
      appStore.dispatch(slices.menu.actions.setProducts(withActiveDiscounts(appStore.getState())));
  }, [answerId, appStore, repricesMenu]);

  async function getUserRewardsAsync() {
    const { isError, error } = await loadRewards();
    if (isError) logDisplayRewardError(error);
  }

  function getUserRewards() {
    void getUserRewardsAsync();
  }

  return { ...call, getUserRewards, getUserRewardsAsync };
}
