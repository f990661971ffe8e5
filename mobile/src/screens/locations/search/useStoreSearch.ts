import { type Coordinates, getUserCurrentGeolocationForMap_CANCEL, type StoreState } from '@corvane/core';
import { useNavigation, useRoute } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { queryApi, slices } from '../../../store/appStore';
import { useAppDispatch } from '../../../store/hooks';
import { REFETCH_ONCE } from '../../../store/listeners/refetchOptions';
import { select } from '../../../store/select/select';
import { useStoreDataPaginationControl } from '../list/useStoreDataPaginationControl';
import { rootRoutes } from '../pick/goTo';
import { queueStoreSearch, showSearchFailure } from './storeSearches';

/** Turns false once a newer search has been queued, or the store list has been closed. */
export type IsWanted = () => boolean;

let lastSearch: ((isWanted: IsWanted) => Promise<void>) | undefined;

/**
 * What the search bar's and the list's searches share. An answer replaces the list also while a store's details or a
 * prompt cover it, so its paging has to be kept then too.
 */
export function useStoreSearch() {
  const appStore = useStore<StoreState>();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const route = useRoute();
  const { handleSetParameterForPaginationControl: setPaging } = useStoreDataPaginationControl();
  const isOpen = () => rootRoutes().some(({ state }) => state?.routes.some(({ key }) => key === route.key));

  function showFailure(error: unknown) {
    if (navigation.isFocused()) showSearchFailure(error);
  }

  /** An empty list says so itself, and offers another try. */
  function showUnlisted(error: unknown) {
    if (select.store.list(appStore.getState()).length > 0) showFailure(error);
  }

  function queueSearch(search: (isWanted: IsWanted) => Promise<void>) {
    lastSearch = search;
    dispatch(getUserCurrentGeolocationForMap_CANCEL());
    return queueStoreSearch((isLatest) => {
      // Nobody should confirm the last address under a field that names another.
      dispatch(slices.geolocation.actions.clearCurrentDeliveryLocationDetails());
      return search(() => isLatest() && isOpen());
    });
  }

  return {
    queueSearch,
    /** After a failure the customer wants what was asked for last. */
    repeatSearch: () => lastSearch && queueSearch(lastSearch),

    async listStoresAround(center: Coordinates, isWanted: IsWanted) {
      const search = queryApi.endpoints.getStoreList.initiate(
        { lat: center.latitude, long: center.longitude },
        REFETCH_ONCE,
      );
      const { data, error } = await dispatch(search);
      if (!isWanted()) return;
      setPaging(error ? undefined : data?.metadata, center);
      if (error) showUnlisted(error);
    },

    setPaging,
    showFailure,
    showUnlisted,
  };
}
