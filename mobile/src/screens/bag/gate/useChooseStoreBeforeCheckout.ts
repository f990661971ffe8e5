import { isOrderAvailable, type StoreState } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useFocusEffect } from '@react-navigation/native';
import { useRef } from 'react';
import { useStore } from 'react-redux';
import { queryApi } from '../../../store/appStore';
import { useAppDispatch } from '../../../store/hooks';
import { getMenuQueryArgs } from '../../../store/listeners/menu/loading';
import { REFETCH_ONCE } from '../../../store/listeners/refetchOptions';
import { select } from '../../../store/select/select';
import { openStoreList, waitUntilStoreListCloses } from '../../../utils/stores/openLocations';
import { hasUnavailableLines } from '../bagSelectors';

/** The returned function calls `next` if the bag can be ordered at the chosen restaurant. */
export function useChooseStoreBeforeCheckout() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<StoreState>();
  const nextStep = useRef<() => void>(undefined);

  const continueWithStore = useEventCallback(async () => {
    const next = nextStep.current;
    nextStep.current = undefined;
    const store = select.user.store(getState());
    if (!next || !store || !isOrderAvailable(store)) return;

    // Only the menu tells whether the restaurant has the dishes of the bag.
    await dispatch(queryApi.endpoints.getMenuData.initiate(getMenuQueryArgs(store.storeId), REFETCH_ONCE));
    if (!hasUnavailableLines(getState())) next();
  });
  useFocusEffect(useEventCallback(() => void continueWithStore()));

  return (next: () => void) => {
    nextStep.current = next;
    openStoreList({ viewFromOrderDetails: true });
    void waitUntilStoreListCloses().then(() => {
      // If the customer has opened another page, a later visit to the bag must not open checkout.
      if (nextStep.current === next) nextStep.current = undefined;
    });
  };
}
