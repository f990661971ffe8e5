import type { StorePageMetadata, StoreState } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useFocusEffect } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { queryApi } from '../../store/appStore';
import { useAppDispatch } from '../../store/hooks';
import { refreshStore } from '../../store/listeners/location/refreshStore';

export type SearchCenter = { latitude: number; longitude: number };

/** Called after each search. If the search has failed, `storeMetadata` is `undefined`. */
type OnSearched = (storeMetadata: StorePageMetadata | undefined, center: SearchCenter) => void;

/** Returns a function that refetches the data of the chosen store, by searching for stores around it. */
export function useGetUpdatedStoreData(onSearched?: OnSearched) {
  const dispatch = useAppDispatch();
  const appStore = useStore<StoreState>();

  return useEventCallback(async () => {
    const refresh = refreshStore(queryApi, dispatch, appStore.getState());
    if (!refresh) return;
    const { isError, data } = await refresh.search;
    onSearched?.(isError ? undefined : data?.metadata, refresh.center);
  });
}

/**
 * Whenever the screen gets the focus, searches for stores near the chosen one. This also refetches the chosen store's
 * own data.
 */
export function useRefreshStoresData(isEnabled = true, onSearched?: OnSearched): void {
  const search = useGetUpdatedStoreData(onSearched);
  // Keep the callback the same between renders. With a new callback, `useFocusEffect` would search again after each
  // render.
  useFocusEffect(
    useEventCallback(() => {
      if (isEnabled) void search();
    }),
  );
}
