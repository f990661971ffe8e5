import { type Coordinates, getUserCurrentGeolocationForMap_CANCEL, type StoreState } from '@corvane/core';
import { useNavigation, useRoute } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { queryApi, slices } from '../../../store/appStore';
import { useAppDispatch } from '../../../store/hooks';
import { REFETCH_ONCE } from '../../../store/listeners/refetchOptions';
import { select } from '../../../store/select/select';
import { useStoreDataPaginationControl } from '../list/useStoreDataPaginationControl';
import { rootRoutes } from '../pick/openDestination';
import { queueStoreSearch, showSearchFailure } from './storeSearches';

/** Returns false after a newer search, or after the list of restaurants has closed. */
export type IsWanted = () => boolean;

let lastSearch: ((isWanted: IsWanted) => Promise<void>) | undefined;

/** To search near an address, use `usePlaceSearch`. */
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

  /** If the list is empty, shows no toast, because the list already shows an error message. */
  function showUnlisted(error: unknown) {
    if (select.store.list(appStore.getState()).length > 0) showFailure(error);
  }

  function queueSearch(search: (isWanted: IsWanted) => Promise<void>) {
    lastSearch = search;
    dispatch(getUserCurrentGeolocationForMap_CANCEL());
    return queueStoreSearch((isLatest) => {
      // During this search, the customer must not confirm the delivery address that the last search has found.
      dispatch(slices.geolocation.actions.clearCurrentDeliveryLocationDetails());
      return search(() => isLatest() && isOpen());
    });
  }

  return {
    queueSearch,
    /** Called by the "try again" button after a failure. */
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

    /** Saves which page of results was loaded last, for "view more". */
    setPaging,
    showFailure,
    showUnlisted,
  };
}
