import { calculateBagDiscountAction, getBagDiscount, type PromoCodeAlert, type StoreState } from '@corvane/core';
import { useEffectAfterMount, useEventCallback } from '@corvane/ui-kit';
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { useStore } from 'react-redux';
import { useTimeDependentSelector } from '../../hooks/time/useTimeDependentValue';
import { queryApi, slices } from '../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { isDiscountLoading } from '../../store/isDiscountLoading';
import { isDiscountStale } from '../../store/listeners/bag/requestDiscount';
import { lacksTimeSlots, loadTimeSlots } from '../../store/listeners/checkout/loadTimeSlots';
import { select } from '../../store/select/select';
import { waitUntilBagIsLeft } from '../../utils/navigation/openTab';

const { removeMarkedItems } = slices.bag.actions;

export function useBagVisit(showHeaderAlert: (reason: PromoCodeAlert) => void, isCheckingOut: boolean) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const appStore = useStore<StoreState>();
  const storeId = useAppSelector(select.user.storeId);
  const lastStoreId = useRef(storeId);
  const offersUndo = useRef(false);

  function refreshDiscount() {
    const state = appStore.getState();
    if (select.bag.isDiscountCalculatedByApp(state)) dispatch(calculateBagDiscountAction());
    else if (select.bag.hasAutomaticDiscounts(state) || (isDiscountStale(state) && !isDiscountLoading(state))) {
      dispatch(getBagDiscount());
    }
  }

  function refreshBag() {
    const state = appStore.getState();
    if (lacksTimeSlots(state)) loadTimeSlots(queryApi, dispatch, state);
    // A deal may have ended since the customer last saw the bag.
    refreshDiscount();

    if (lastStoreId.current !== storeId) {
      lastStoreId.current = storeId;
      return;
    }

    const alertReason = select.headerAlertBanner.reason(state);
    if (alertReason) showHeaderAlert(alertReason);
  }

  // A reward or an automatic discount may only be valid at certain hours.
  const offersOfTheHour = useTimeDependentSelector(select.bag.offerIdsWithinHours);
  useEffectAfterMount(() => {
    if (navigation.isFocused()) refreshDiscount();
  }, [offersOfTheHour]);

  useFocusEffect(
    useEventCallback(() => {
      // Not after the loader of the checks before checkout, because another discount request would delay the price.
      if (!isCheckingOut) refreshBag();
      if (offersUndo.current) return;
      offersUndo.current = true;
      // The bag keeps removed lines until the customer leaves, so that a removal can be undone.
      void waitUntilBagIsLeft().then(() => {
        offersUndo.current = false;
        dispatch(removeMarkedItems());
      });
    }),
  );
}
