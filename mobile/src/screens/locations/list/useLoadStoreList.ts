import { type StoreState, updateUserCurrentGeolocation } from '@corvane/core';
import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { queryApi } from '../../../store/appStore';
import { useAppDispatch } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { knownPosition, storePosition } from '../../../utils/stores/storePosition';
import { useShowsHearts } from '../favorites/useFavoriteStoreToggle';
import { useStoreSearch } from '../search/useStoreSearch';

const loadFavorites = () => queryApi.endpoints.getFavoriteLocation.initiate(undefined, { track: false });

/** If `startsAtChosenStore` is false, `useMoveMapToStart` does the first search instead. */
export function useLoadStoreList(startsAtChosenStore: boolean, isGeolocationPermissionGranted: boolean) {
  const appStore = useStore<StoreState>();
  const dispatch = useAppDispatch();
  const showsHearts = useShowsHearts();
  const { queueSearch, listStoresAround } = useStoreSearch();
  const [isRefreshing, setIsRefreshing] = useState(false);

  const loadFirst = useEffectEvent(() => {
    const chosen = storePosition(select.user.store(appStore.getState()));
    if (startsAtChosenStore && chosen) void queueSearch((isWanted) => listStoresAround(chosen, isWanted));
  });
  useEffect(() => loadFirst(), [startsAtChosenStore]);

  useEffect(() => {
    if (showsHearts) void dispatch(loadFavorites());
  }, [dispatch, showsHearts]);

  async function refresh() {
    const center = knownPosition(select.geolocation.geolocationSelectedOnMap(appStore.getState()));
    setIsRefreshing(true);
    if (center) await queueSearch((isWanted) => listStoresAround(center, isWanted));
    setIsRefreshing(false);
    if (select.user.isLoggedIn(appStore.getState())) void dispatch(loadFavorites());
    if (isGeolocationPermissionGranted) void dispatch(updateUserCurrentGeolocation());
  }

  return { isRefreshing, refresh: () => void refresh() };
}
