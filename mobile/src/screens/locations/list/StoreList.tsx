import type { StoreInfo } from '@corvane/core';
import { PullToRefresh, useEventCallback, useFirstFew } from '@corvane/ui-kit';
import { type ReactElement, type Ref, use, useEffect, useImperativeHandle, useRef } from 'react';
import { FlatList } from 'react-native';
import { ANALYTICS_PLACEMENT } from '../../../analytics/vocabulary/parameterValues';
import { EntryBoundary } from '../../../components/errors/EntryBoundary';
import { isBrandIn } from '../../../config/brand';
import { SHOULD_LOAD_MENU_REWARDS_ON_LOCATION_CHANGE } from '../../../config/features/offers';
import type { LocationsParams } from '../../../config/navigation/params/locations';
import { t } from '../../../locales/t';
import { slices } from '../../../store/appStore';
import { useAppDispatch } from '../../../store/hooks';
import { storePosition } from '../../../utils/stores/storePosition';
import { useFavoriteStoreToggle, useShowsHearts } from '../favorites/useFavoriteStoreToggle';
import { Store } from '../StoreProvider';
import type { StoreListEntry } from '../useStorePins';
import { StoreItem } from './StoreItem';
import { useLoadStoreList } from './useLoadStoreList';
import { ViewMoreFooter } from './ViewMoreFooter';

export type StoreListHandle = { scrollToStore: (index: number) => void };

type StoreListProps = {
  ref: Ref<StoreListHandle>;
  params: LocationsParams;
  startsAtChosenStore: boolean;
  isGeolocationPermissionGranted: boolean;
  emptyListComponent: ReactElement;
  onPick: (store: StoreInfo) => void;
};

/** The delay before `scrollNear` scrolls to the card itself. */
const SCROLL_RETRY_MS = 200;

const CARDS_IN_SIGHT = 2;

const keyOf = ({ store }: StoreListEntry) => store.storeId;

export function StoreList({ ref, params, emptyListComponent, onPick, ...loading }: StoreListProps) {
  const dispatch = useAppDispatch();
  const { storePins, selectedStore, setSelectedStore } = use(Store);
  const { isRefreshing, refresh } = useLoadStoreList(
    loading.startsAtChosenStore,
    loading.isGeolocationPermissionGranted,
  );
  const showsHearts = useShowsHearts();
  const toggleFavorite = useFavoriteStoreToggle(ANALYTICS_PLACEMENT.LOCATION_SEARCH);
  const shown = useFirstFew(storePins, CARDS_IN_SIGHT);
  const list = useRef<FlatList<StoreListEntry>>(null);

  const scrollToStore = useEventCallback((index: number) => {
    if (index < shown.length) list.current?.scrollToIndex({ index });
  });
  useImperativeHandle(ref, () => ({ scrollToStore }), [scrollToStore]);

  // Only a new list begins with another restaurant. Loading more restaurants must keep the position.
  const firstStoreId = storePins[0]?.store.storeId;
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [firstStoreId]);

  // The exact position of a card that isn't rendered yet is unknown, so the list first scrolls near the card.
  function scrollNear({ index, averageItemLength }: { index: number; averageItemLength: number }) {
    if (!averageItemLength) return;
    list.current?.scrollToOffset({ offset: index * averageItemLength, animated: false });
    setTimeout(() => scrollToStore(index), SCROLL_RETRY_MS);
  }

  const selectCard = useEventCallback((store: StoreInfo, index: number) => {
    if (!isBrandIn(SHOULD_LOAD_MENU_REWARDS_ON_LOCATION_CHANGE)) scrollToStore(index);
    setSelectedStore(store.storeId);
    const position = storePosition(store);
    if (position) dispatch(slices.geolocation.actions.setUserSearchGeocodedLocationForMap(position));
  });

  return (
    <FlatList
      ref={list}
      testID="storeList"
      aria-label={t('storeLocation.storeLists')}
      data={shown}
      keyExtractor={keyOf}
      renderItem={({ item: { store }, index }) => (
        <EntryBoundary place="restaurant">
          <StoreItem
            item={store}
            index={index}
            isHighlighted={store.storeId === selectedStore}
            viewDealsAvailable={!!params.viewDeals}
            onPress={onPick}
            onListItemPress={selectCard}
            onPressFavorite={showsHearts ? toggleFavorite : undefined}
          />
        </EntryBoundary>
      )}
      ListEmptyComponent={emptyListComponent}
      ListFooterComponent={<ViewMoreFooter paging={params} />}
      refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={refresh} />}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      onScrollToIndexFailed={scrollNear}
    />
  );
}
