/*
 * Shows the customer's favorite restaurants in two forms: a full screen with a vertical list, and
 * a short horizontal row of cards. Both read `useFavoriteStores` and share the same card, press
 * handlers and fallback for an empty list. The row shows the first few favorites and links to the
 * full screen when there are more. Pressing a card's order button picks the restaurant, while its
 * heart changes the favorite.
 */
import type { LoadState, StoreInfo } from '@corvane/core';
import { type AnyStyle, PrimaryLink, PullToRefresh, scrollToFocusedProps } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { FlatList, ScrollView, StyleSheet, View } from 'react-native';
import { ANALYTICS_PLACEMENT } from '../../../analytics/vocabulary/parameterValues';
import { AccountBanner } from '../../../components/account/AccountBanner';
import { ListFallback } from '../../../components/emptyState/ListFallback';
import { EmptyFavoriteLocations } from '../../../components/favorites/EmptyFavoriteLocations';
import { Screen } from '../../../components/screen/Screen';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { askToOpenDeliveryPartner } from '../../../hooks/stores/deliveryHandOff';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';
import { shareOfWindowWidth } from '../../../theme/windowLengths';
import { openStoreDetails, openStoreList } from '../../../utils/stores/openLocations';
import { StoreCard } from '../card/StoreCard';
import { useFavoriteStorePick } from '../pick/useFavoriteStorePick';
import { StoreHeart } from './StoreHeart';
import { useFavoriteStores } from './useFavoriteStores';
import { type ToggleFavorite, useFavoriteStoreToggle } from './useFavoriteStoreToggle';

/**
 * With five favorites, the row shows three cards and the link to all. With exactly three, it shows
 * the cards without the link.
 */
const CAROUSEL_LENGTH = 3;

type FavoriteLocationItemProps = {
  item: StoreInfo;
  onPress: (store: StoreInfo) => void;
  onPressFavorite: ToggleFavorite;
  style?: AnyStyle;
};

function FavoriteLocationItem({ item, onPress, onPressFavorite, style }: FavoriteLocationItemProps) {
  // The same callback serves the card's order button and the menu button on the details screen, so
  // both pick this restaurant in the same way.
  const navigateToMenu = () => onPress(item);
  return (
    <StoreCard
      store={item}
      heart={<StoreHeart storeId={item.storeId} name={item.displayName} onToggle={onPressFavorite} />}
      onOrder={navigateToMenu}
      onDelivery={() => askToOpenDeliveryPartner(item)}
      onStoreInfo={(primaryOption) => openStoreDetails(item, { navigateToMenu, primaryOption })}
      style={style}
    />
  );
}

type NoFavoritesProps = { load: LoadState; onRetry: () => unknown; isCard?: boolean };

/**
 * After `isCard` is taken out, `load` here is an object with both the load state and `onRetry`,
 * not the state alone. `ListFallback` needs both of them, and gets the invitation to add a
 * favorite as its content.
 */
const NoFavorites = ({ isCard, ...load }: NoFavoritesProps) => (
  <ListFallback {...load}>
    <EmptyFavoriteLocations
      isCard={isCard}
      title={t('favoriteLocation.noFavoriteLocationsTitle')}
      description={t('favoriteLocation.noFavoriteLocationsDescription')}
      addFavoriteText={t('favoriteLocation.addFavoriteLocation')}
      onPressAddFavorite={() => openStoreList()}
    />
  </ListFallback>
);

/**
 * This calls hooks, so it must run at the top of a component and not inside `renderItem`. The keys
 * match the props of `FavoriteLocationItem`, which lets both lists spread the result into each
 * card.
 */
const useCardHandlers = () => ({
  onPress: useFavoriteStorePick(),
  onPressFavorite: useFavoriteStoreToggle(ANALYTICS_PLACEMENT.ACCOUNT),
});

export function FavoriteLocationsScreen() {
  // `load` drives two things in the list: the refresh indicator, which turns for any loading and
  // not just after a pull, and the fallback that takes the place of the rows when there are no
  // stores.
  const { stores, load, reload } = useFavoriteStores();
  const handlers = useCardHandlers();

  return (
    <Screen testID="favoriteLocationScreenContainer">
      <FlatList
        testID="FavoriteLocationList"
        data={stores}
        keyExtractor={({ storeId }) => storeId}
        renderItem={({ item }) => <FavoriteLocationItem item={item} {...handlers} />}
        ListHeaderComponent={<AccountBanner bannerText={t('account.favoriteLocationInfo')} />}
        ListEmptyComponent={<NoFavorites load={load} onRetry={reload} />}
        refreshControl={<PullToRefresh refreshing={load === 'loading'} onRefresh={() => void reload()} />}
      />
    </Screen>
  );
}

export function FavoriteLocationsCarousel() {
  const navigation = useNavigation<ScreenProps<'USER_FAVORITES'>['navigation']>();
  const { stores, load, reload } = useFavoriteStores();
  const handlers = useCardHandlers();

  // This depends on the stores and not on `load`, so cards that are already there stay visible
  // during a reload. It must come after the hooks above, because the number of stores can change
  // between renders.
  if (stores.length === 0) return <NoFavorites isCard load={load} onRetry={reload} />;

  return (
    <ScrollView
      {...scrollToFocusedProps}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.cards}
    >
      {stores.slice(0, CAROUSEL_LENGTH).map((item) => (
        <FavoriteLocationItem key={item.storeId} item={item} {...handlers} style={[styles.frame, styles.card]} />
      ))}
      {stores.length > CAROUSEL_LENGTH ? (
        <View style={[styles.frame, styles.viewAll]}>
          <PrimaryLink
            text={t('common.viewAll')}
            textStyle={styles.viewAllText}
            onPress={() => navigation.navigate('FAVORITE_LOCATIONS')}
          />
        </View>
      ) : null}
    </ScrollView>
  );
}

/**
 * `frame` holds the border that the cards and the box with the link share, so both look alike at
 * the end of the row. `flexGrow: 0` keeps the horizontal scroll view from stretching to fill spare
 * height in its parent.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  cards: { gap: 15, padding: 20 },
  frame: {
    borderWidth: 1,
    borderColor: palette.grey[4],
    borderRadius: byBrand({ [BRAND_IDS.Nobix]: 6, [BRAND_IDS.ZAQ]: 2 }, 0),
  },
  // The next card is partly visible, so customers see that they can scroll.
  card: { width: shareOfWindowWidth(1, -45), paddingLeft: 12, paddingRight: 12 },
  viewAll: { width: 140, alignItems: 'center', justifyContent: 'center' },
  viewAllText: { fontSize: byBrand({ [BRAND_IDS.Mervos]: 11 }, 14) },
});
