import { getBagDiscount, type StoreState, waitBriefly, waitForState } from '@corvane/core';
import { queryApi, slices } from '../../../store/appStore';
import type { useAppDispatch } from '../../../store/hooks';
import { isDiscountLoading } from '../../../store/isDiscountLoading';
import { removeUnusableDeal } from '../../../store/listeners/bag/removeUnusableDeal';
import { REFETCH_ONCE } from '../../../store/listeners/refetchOptions';
import { select } from '../../../store/select/select';

type AppStore = { getState: () => StoreState; dispatch: ReturnType<typeof useAppDispatch> };

/** Resolves with `false` if the bag has lost its deal. */
export async function bringBagUpToDate(store: AppStore): Promise<boolean> {
  const { dispatch, getState } = store;
  const deal = select.bag.appliedDiscounts(getState()).at(0);
  // If the deal is removed below, its listener requests another discount.
  if (select.bag.hasAutomaticDiscounts(getState())) dispatch(getBagDiscount());
  // Refetch the member's deals, because this deal may have been used in a restaurant by now.
  if (deal && select.user.isLoggedIn(getState())) {
    await waitBriefly(dispatch(queryApi.endpoints.getUserRewards.initiate(undefined, REFETCH_ONCE)));
  }
  removeUnusableDeal(slices, store);
  await dispatch(waitForState<StoreState>((state) => !isDiscountLoading(state)));
  return !deal || select.bag.isDiscountApplied(deal.id)(getState());
}
