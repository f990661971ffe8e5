import { calculateBagDiscountAction, getBagDiscount, type StoreState } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useFocusEffect } from '@react-navigation/native';
import { useRef } from 'react';
import { useStore } from 'react-redux';
import { queryApi, slices } from '../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { isDiscountLoading } from '../../store/isDiscountLoading';
import { lacksDiscount } from '../../store/listeners/bag/askForDiscount';
import { lacksTimeSlots, loadTimeSlots } from '../../store/listeners/checkout/loadTimeSlots';
import { select } from '../../store/select/select';

const { removeMarkedItems } = slices.bag.actions;

/** Brings the bag up to date whenever it comes to the front, and ends undo whenever it leaves. */
export function useBagVisit(showHeaderAlert: (text: string) => void) {
  const dispatch = useAppDispatch();
  const appStore = useStore<StoreState>();
  const storeId = useAppSelector(select.user.storeId);
  const lastStoreId = useRef(storeId);

  function catchUp() {
    const state = appStore.getState();
    if (lacksTimeSlots(state)) loadTimeSlots(queryApi, dispatch, state);
    // A deal may have ended since the last visit.
    if (select.bag.isDiscountWorkedOutOnPhone(state)) dispatch(calculateBagDiscountAction());
    else if (select.bag.isDiscountAutomatic(state) || (lacksDiscount(state) && !isDiscountLoading(state))) {
      dispatch(getBagDiscount());
    }

    if (lastStoreId.current !== storeId) {
      lastStoreId.current = storeId;
      return;
    }

    const alertText = select.headerAlertBanner.headerAlertBannerText(state);
    if (alertText) showHeaderAlert(alertText);
  }

  useFocusEffect(
    useEventCallback(() => {
      catchUp();
      return () => void dispatch(removeMarkedItems());
    }),
  );
}
