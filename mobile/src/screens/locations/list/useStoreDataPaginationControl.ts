import type { StorePageMetadata } from '@corvane/core';
import { CommonActions, useNavigation } from '@react-navigation/native';
import type { SearchCenter } from '../../../hooks/location/storeSearch';
import { queryApi } from '../../../store/appStore';

/**
 * The route parameters from which the "view more" button loads the next page: the position around which the last search
 * looked for restaurants, and the last page that was loaded.
 */
export type StorePagingParams = { storeMetadata?: StorePageMetadata; persistLatLong?: SearchCenter };

type NextPageRequest = Partial<SearchCenter> & { nextPage?: StorePagingParams };
type ShownStores = { compareStoreCountWith?: readonly unknown[]; sourceControlOfPagination?: StorePageMetadata };

const { useLazyGetViewMoreStoreListQuery } = queryApi.hooks;

const shouldHideCTA = ({ compareStoreCountWith: shown, sourceControlOfPagination: paging }: ShownStores): boolean =>
  !paging || paging.totalElements === shown?.length || !!paging.isLastPage;

/**
 * Returns what the "view more" button of the list needs: its press handler, whether it is hidden, and a function that
 * stores the paging of a new search.
 */
export function useStoreDataPaginationControl() {
  const navigation = useNavigation();
  const [getViewMoreStoreList, { isFetching }] = useLazyGetViewMoreStoreListQuery();

  function handleSetParameterForPaginationControl(storeMetadata?: StorePageMetadata, center?: SearchCenter) {
    const params: StorePagingParams = { storeMetadata, persistLatLong: storeMetadata && center };
    navigation.dispatch(CommonActions.setParams(params));
  }

  async function onPress({ latitude, longitude, nextPage }: NextPageRequest) {
    const shown = nextPage?.storeMetadata;
    if (!shown || shown.isLastPage || latitude === undefined || longitude === undefined) return;
    const next = await getViewMoreStoreList({ lat: latitude, long: longitude, page: shown.pageNumber + 1 });
    // Keep the paging after a failure, so that the customer can try again.
    if (!next.isError) handleSetParameterForPaginationControl(next.data?.metadata, { latitude, longitude });
  }

  return {
    handleSetParameterForPaginationControl,
    viewMoreCtaHandler: { onPress, shouldHideCTA },
    isViewMoreLoading: isFetching,
  };
}
