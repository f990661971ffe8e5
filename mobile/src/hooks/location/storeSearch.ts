import type { StorePageMetadata, StoreState } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useFocusEffect } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { queryApi } from '../../store/appStore';
import { useAppDispatch } from '../../store/hooks';
import { refreshStore } from '../../store/listeners/location/refreshStore';

export type SearchCenter = { latitude: number; longitude: number };

/** If the search has failed, `storeMetadata` is `undefined`. */
type OnSearched = (storeMetadata: StorePageMetadata | undefined, center: SearchCenter) => void;

/** Refetches the chosen store's data by searching for stores around it. */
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

/** Searches for stores near the chosen one when the screen gets the focus. Also refetches the chosen store's data. */
export function useRefreshStoresData(isEnabled = true, onSearched?: OnSearched): void {
  const search = useGetUpdatedStoreData(onSearched);
  // With a new callback, `useFocusEffect` would search again after each render.
  useFocusEffect(
    useEventCallback(() => {
      if (isEnabled) void search();
    }),
  );
}
