import type { StorePageMetadata } from '@corvane/core';
import { CommonActions, useNavigation } from '@react-navigation/native';
import type { SearchCenter } from '../../../hooks/location/storeSearch';
import { queryApi } from '../../../store/appStore';

/**
 * Route parameters of the restaurant list: the last loaded page of results, and the search's center. "View more" needs
 * both.
 */
export type StorePagingParams = { storeMetadata?: StorePageMetadata; persistLatLong?: SearchCenter };

type NextPageRequest = Partial<SearchCenter> & { nextPage?: StorePagingParams };
type ShownStores = { compareStoreCountWith?: readonly unknown[]; sourceControlOfPagination?: StorePageMetadata };

const { useLazyGetViewMoreStoreListQuery } = queryApi.hooks;

const shouldHideCTA = ({ compareStoreCountWith: shown, sourceControlOfPagination: paging }: ShownStores): boolean =>
  !paging || paging.totalElements === shown?.length || !!paging.isLastPage;

/** Returns what the "view more" button (CTA) below the list of restaurants needs to load the next page of results. */
export function useStoreDataPaginationControl() {
  const navigation = useNavigation();
  const [getViewMoreStoreList, { isFetching }] = useLazyGetViewMoreStoreListQuery();

  /** Saves which page of results was loaded last, so that "view more" can load the next page. */
  function handleSetParameterForPaginationControl(storeMetadata?: StorePageMetadata, center?: SearchCenter) {
    const params: StorePagingParams = { storeMetadata, persistLatLong: storeMetadata && center };
    navigation.dispatch(CommonActions.setParams(params));
  }

  async function onPress({ latitude, longitude, nextPage }: NextPageRequest) {
    const shown = nextPage?.storeMetadata;
    if (!shown || shown.isLastPage || latitude === undefined || longitude === undefined) return;
    const next = await getViewMoreStoreList({ lat: latitude, long: longitude, page: shown.pageNumber + 1 });
    // Save the new page number only after a success. After a failure, the next press must request the same page again.
    if (!next.isError) handleSetParameterForPaginationControl(next.data?.metadata, { latitude, longitude });
  }

  return {
    handleSetParameterForPaginationControl,
    viewMoreCtaHandler: { onPress, shouldHideCTA },
    isViewMoreLoading: isFetching,
  };
}
