import type { StoreState } from '@corvane/core';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { queryApi, slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { showSearchFailure } from '../search/storeSearches';

const { getFavoriteLocation, getSearchLocation } = queryApi.endpoints;
const UNTRACKED = { track: false };

/** The records of the favourite stores. A removed one stays listed until the next load, so that it can be added again. */
export function useFavoriteStores() {
  const appStore = useStore<StoreState>();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const stores = useAppSelector(select.searchLocations.list);
  const ids = useAppSelector(select.favoriteLocations.locationIds);
  const [isLoading, setIsLoading] = useState(true);
  const seenIds = useRef<readonly string[]>([]);

  async function loadStores() {
    const locationId = select.favoriteLocations.locationIds(appStore.getState());
    seenIds.current = locationId;
    if (locationId.length === 0) return void dispatch(slices.searchLocation.actions.clearSearchLocationItem());
    const body = { query: { locationId }, page: 0, size: locationId.length };
    const { error } = await dispatch(getSearchLocation.initiate({ body }, UNTRACKED));
    if (error) showSearchFailure(error);
  }

  async function reload() {
    setIsLoading(true);
    if (select.user.isLoggedIn(appStore.getState())) {
      const { error } = await dispatch(getFavoriteLocation.initiate(undefined, UNTRACKED));
      if (error) showSearchFailure(error);
    }
    await loadStores();
    setIsLoading(false);
  }

  const loadFirst = useEffectEvent(() => {
    // The list may still hold the stores of the customer who was signed in before.
    if (ids.length === 0) dispatch(slices.searchLocation.actions.clearSearchLocationItem());
    void reload();
  });
  useEffect(() => loadFirst(), []);

  const loadAdded = useEffectEvent(() => {
    if (ids.some((id) => !seenIds.current.includes(id))) void loadStores();
    seenIds.current = ids;
  });
  useEffect(() => {
    if (isFocused && !isLoading) loadAdded();
  }, [ids, isFocused, isLoading]);

  return { stores, isLoading, reload: () => void reload() };
}
