import { isOrderAvailable, type StoreState } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useFocusEffect } from '@react-navigation/native';
import { useRef } from 'react';
import { useStore } from 'react-redux';
import { queryApi } from '../../../store/appStore';
import { useAppDispatch } from '../../../store/hooks';
import { AFRESH } from '../../../store/listeners/afresh';
import { menuArgsFor } from '../../../store/listeners/menu/loading';
import { select } from '../../../store/select/select';
import { openStoreList, whenStoreListCloses } from '../../../utils/stores/openLocations';
import { hasUnavailableLines } from '../bagSelectors';

/** Gives the function that has a restaurant chosen for the bag, and then goes on. */
export function useChooseStoreBeforeCheckout() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<StoreState>();
  const goOn = useRef<() => void>(undefined);

  const goOnWithStore = useEventCallback(async () => {
    const next = goOn.current;
    goOn.current = undefined;
    const store = select.user.store(getState());
    if (!next || !store || !isOrderAvailable(store)) return;

    // Its menu says whether the lines can be ordered there.
    await dispatch(queryApi.endpoints.getMenuData.initiate(menuArgsFor(store.storeId), AFRESH));
    if (!hasUnavailableLines(getState())) next();
  });
  useFocusEffect(useEventCallback(() => void goOnWithStore()));

  return (next: () => void) => {
    goOn.current = next;
    openStoreList({ viewFromOrderDetails: true });
    // By then the bag has gone on if it is in front again. Whoever is elsewhere has given this press up.
    void whenStoreListCloses().then(() => {
      if (goOn.current === next) goOn.current = undefined;
    });
  };
}
