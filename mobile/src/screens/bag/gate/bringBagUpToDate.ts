import { getBagDiscount, type StoreState } from '@corvane/core';
import type { Store } from '@reduxjs/toolkit';
import { queryApi, slices } from '../../../store/appStore';
import type { useAppDispatch } from '../../../store/hooks';
import { isDiscountLoading } from '../../../store/isDiscountLoading';
import { AFRESH } from '../../../store/listeners/afresh';
import { dropEndedDeal } from '../../../store/listeners/bag/endedDeal';
import { select } from '../../../store/select/select';
import { waitFor } from '../../../utils/time/promises';

type AppStore = Pick<Store<StoreState>, 'getState' | 'subscribe'> & { dispatch: ReturnType<typeof useAppDispatch> };

async function discountHasSettled({ getState, subscribe }: AppStore) {
  while (isDiscountLoading(getState())) {
    await new Promise<void>((resolve) => {
      const unsubscribe = subscribe(() => {
        if (isDiscountLoading(getState())) return;
        unsubscribe();
        resolve();
      });
    });
    // The answer still has to reach the lines, or it is outdated and asked for again.
    await waitFor(0);
  }
}

/**
 * Reads anew what the checks before checkout go by, since a bag can stay open for hours: the deal or promo code may have
 * been used elsewhere, and a happy hour may have begun. Gives whether the bag still holds the deal that it held.
 */
export async function bringBagUpToDate(store: AppStore): Promise<boolean> {
  const { dispatch, getState } = store;
  const deal = select.bag.appliedDiscounts(getState()).at(0);
  if (deal && select.user.isLoggedIn(getState())) {
    await dispatch(queryApi.endpoints.getUserRewards.initiate(undefined, AFRESH));
  }
  dropEndedDeal(slices, store);
  if (select.bag.isDiscountAutomatic(getState())) dispatch(getBagDiscount());
  await discountHasSettled(store);
  return !deal || select.bag.isDiscountApplied(deal.id)(getState());
}
