/*
 * Loads the customer's favorite restaurants in two steps: first the favorite ids, then the
 * restaurants with these ids, which go through the shared search list. The page's first load and
 * `reload` take both steps. A favorite added later needs only the second.
 */
import type { LoadState, StoreState } from '@corvane/core';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { queryApi, slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { showSearchFailure } from '../search/storeSearches';

const { getFavoriteLocation, getSearchLocation } = queryApi.endpoints;
const UNTRACKED = { track: false };

/** A removed restaurant stays in the list until the next load, so that the customer can add it again. */
export function useFavoriteStores() {
  const appStore = useStore<StoreState>();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const stores = useAppSelector(select.searchLocations.list);
  const ids = useAppSelector(select.favoriteLocations.locationIds);
  const [load, setLoad] = useState<LoadState>('loading');
  const seenIds = useRef<readonly string[]>([]);

  /** Shows no toast over an empty page, because this page already shows an error message. */
  function noteFailure(error: unknown) {
    setLoad('failed');
    if (select.searchLocations.list(appStore.getState()).length > 0) showSearchFailure(error);
  }

  // Reads the ids from the store, because those of the last render may be outdated after `reload`
  // has waited. The page size equals the number of ids, so three favorites fit on page 0 with size
  // 3.
  async function loadStores() {
    const locationId = select.favoriteLocations.locationIds(appStore.getState());
    seenIds.current = locationId;
    if (locationId.length === 0) return void dispatch(slices.searchLocation.actions.clearSearchLocationItem());
    const body = { query: { locationId }, page: 0, size: locationId.length };
    const { error } = await dispatch(getSearchLocation.initiate({ body }, UNTRACKED));
    if (error) noteFailure(error);
  }

  async function reload() {
    setLoad('loading');
    if (select.user.isLoggedIn(appStore.getState())) {
      const { error } = await dispatch(getFavoriteLocation.initiate(undefined, UNTRACKED));
      if (error) noteFailure(error);
    }
    await loadStores();
    // A failure in either step must survive to the end. The updater sees the current state, while
    // `load` here would be the value from an older render.
    setLoad((ended) => (ended === 'failed' ? ended : 'loaded'));
  }

  const loadFirst = useEffectEvent(() => {
    // Without favorites, the restaurants from the last visit would stay visible until `reload` ends.
    if (ids.length === 0) dispatch(slices.searchLocation.actions.clearSearchLocationItem());
    void reload();
  });
  useEffect(() => loadFirst(), []);

  // If C is removed from A, B and C, nothing loads, but `seenIds` becomes A and B. Adding C again
  // therefore loads the list.
  const loadAdded = useEffectEvent(() => {
    if (ids.some((id) => !seenIds.current.includes(id))) void loadStores();
    seenIds.current = ids;
  });
  // Waits while `reload` runs, then compares once `load` changes.
  useEffect(() => {
    if (isFocused && load !== 'loading') loadAdded();
  }, [ids, isFocused, load]);

  return { stores, load, reload };
}
