import { Icon } from '@corvane/ui-kit';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { UnderlinedButton } from '../../../theme/shared/appButtons';
import { mapHeightRelativeToTheScreen, searchBarHeight } from '../layout';
import { isSearchingStores } from '../search/storeSearches';
import { useStoreSearch } from '../search/useStoreSearch';
import { type StorePagingParams, useStoreDataPaginationControl } from './useStoreDataPaginationControl';

export function ViewMoreFooter({ paging }: { paging: StorePagingParams }) {
  const stores = useAppSelector(select.store.list);
  const isSearching = useAppSelector(isSearchingStores);
  const { queueSearch } = useStoreSearch();
  const { viewMoreCtaHandler, isViewMoreLoading } = useStoreDataPaginationControl();

  const shown = { compareStoreCountWith: stores, sourceControlOfPagination: paging.storeMetadata };
  // Hide the button while a new search is running, because the new results will replace this list.
  const hasMore = !isSearching && !viewMoreCtaHandler.shouldHideCTA(shown);
  const viewMore = () =>
    void queueSearch(() => viewMoreCtaHandler.onPress({ ...paging.persistLatLong, nextPage: paging }));

  return (
    <View style={styles.footer}>
      {isViewMoreLoading ? (
        <ActivityIndicator aria-label={t('common.loading')} color={palette.common.black} style={styles.spinner} />
      ) : null}
      {hasMore && !isViewMoreLoading ? (
        <UnderlinedButton
          text={t('locations.viewMore')}
          testID="view-more-locations"
          style={styles.row}
          onPress={viewMore}
        >
          <Icon name="add" size={14} color="common.black" />
        </UnderlinedButton>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  // While the map is visible, the list extends below the screen. The customer must still reach the last card.
  footer: { height: mapHeightRelativeToTheScreen + searchBarHeight + 40 },
  spinner: { marginVertical: 14 },
  row: {
    flexDirection: 'row-reverse',
    justifyContent: 'flex-end',
    alignSelf: 'stretch',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 20,
    borderBottomWidth: isBrandIn(BRAND_IDS.Nobix) ? 1 : 0,
    borderBottomColor: palette.grey[4],
  },
});
