import { useNavigation, useRoute } from '@react-navigation/native';
import { useStoreDataPaginationControl } from '../list/useStoreDataPaginationControl';
import { rootRoutes } from '../pick/goTo';
import { queueStoreSearch, showSearchFailure } from './storeSearches';

/** `isWanted` turns false once a newer search has been queued, or the store list has been closed. */
type Search = (isWanted: () => boolean) => Promise<void>;

/**
 * What the search bar's and the list's searches share. An answer replaces the list also while a store's details or a
 * prompt cover it, so its paging has to be kept then too.
 */
export function useStoreSearch() {
  const navigation = useNavigation();
  const route = useRoute();
  const { handleSetParameterForPaginationControl } = useStoreDataPaginationControl();
  const isOpen = () => rootRoutes().some(({ state }) => state?.routes.some(({ key }) => key === route.key));

  function showFailure() {
    if (navigation.isFocused()) showSearchFailure();
  }

  return {
    queueSearch: (search: Search) => queueStoreSearch((isLatest) => search(() => isLatest() && isOpen())),
    setPaging: handleSetParameterForPaginationControl,
    showFailure,
  };
}
