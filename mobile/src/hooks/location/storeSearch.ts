import type { StorePageMetadata, StoreState } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useFocusEffect } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { queryApi } from '../../store/appStore';
import { useAppDispatch } from '../../store/hooks';
import { refreshStore } from '../../store/listeners/location/refreshStore';

export type SearchCenter = { latitude: number; longitude: number };

/** The paging data is absent after a failed search. */
type OnSearched = (storeMetadata: StorePageMetadata | undefined, center: SearchCenter) => void;

/** A search around the chosen store, which brings its record up to date. Effects rely on the function's identity. */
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

/** Searches around the chosen store each time the screen comes to the front while `isEnabled` holds. */
export function useRefreshStoresData(isEnabled = true, onSearched?: OnSearched): void {
  const search = useGetUpdatedStoreData(onSearched);
  // A callback with a new identity would run again without a new focus.
  useFocusEffect(
    useEventCallback(() => {
      if (isEnabled) void search();
    }),
  );
}
