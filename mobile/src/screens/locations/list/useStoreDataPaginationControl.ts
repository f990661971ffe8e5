import type { StorePageMetadata } from '@corvane/core';
import { CommonActions, useNavigation } from '@react-navigation/native';
import type { SearchCenter } from '../../../hooks/location/storeSearch';
import { queryApi } from '../../../store/appStore';

/** For "view more": the last loaded page of results, and the search's center. */
export type StorePagingParams = { storeMetadata?: StorePageMetadata; persistLatLong?: SearchCenter };

type NextPageRequest = Partial<SearchCenter> & { nextPage?: StorePagingParams };
type ShownStores = { compareStoreCountWith?: readonly unknown[]; sourceControlOfPagination?: StorePageMetadata };

const { useLazyGetViewMoreStoreListQuery } = queryApi.hooks;

const shouldHideCTA = ({ compareStoreCountWith: shown, sourceControlOfPagination: paging }: ShownStores): boolean =>
  !paging || paging.totalElements === shown?.length || !!paging.isLastPage;

export function useStoreDataPaginationControl() {
  const navigation = useNavigation();
  const [getViewMoreStoreList, { isFetching }] = useLazyGetViewMoreStoreListQuery();

  /** Saves which page of results was loaded last, for "view more". */
  function handleSetParameterForPaginationControl(storeMetadata?: StorePageMetadata, center?: SearchCenter) {
    const params: StorePagingParams = { storeMetadata, persistLatLong: storeMetadata && center };
    navigation.dispatch(CommonActions.setParams(params));
  }

  async function onPress({ latitude, longitude, nextPage }: NextPageRequest) {
    const shown = nextPage?.storeMetadata;
    if (!shown || shown.isLastPage || latitude === undefined || longitude === undefined) return;
    const next = await getViewMoreStoreList({ lat: latitude, long: longitude, page: shown.pageNumber + 1 });
    // After a failure, the next press must request the same page again.
    if (!next.isError) handleSetParameterForPaginationControl(next.data?.metadata, { latitude, longitude });
  }

  return {
    handleSetParameterForPaginationControl,
    viewMoreCtaHandler: { onPress, shouldHideCTA },
    isViewMoreLoading: isFetching,
  };
}
