/*
 * Draws the account's favorites page: a banner, then a block of restaurants and a block of menu
 * items. Each block has its own switch and reads its data from the app's store. Its heading offers
 * a link to the full list only if there is something to manage. The restaurant block leaves its
 * empty state to its carousel, while the item block chooses between carousel and fallback itself.
 */
import { os } from '@corvane/platform';
import { type AnyStyle, SecondaryLink, SmallBlockTitle } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { ERouteNames } from '../../../analytics/vocabulary/ERouteNames';
import { AccountBanner } from '../../../components/account/AccountBanner';
import { ListFallback } from '../../../components/emptyState/ListFallback';
import { EmptyFavoriteItems } from '../../../components/favorites/EmptyFavoriteItems';
import { FavouriteItemsCarousel } from '../../../components/productTile/FavouriteItemsCarousel';
import { Screen } from '../../../components/screen/Screen';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { useLoadState } from '../../../hooks/app/useLoadState';
import { useOpenFavorites } from '../../../hooks/favorites/useOpenFavorites';
import { useRefreshFavorites } from '../../../hooks/favorites/useRefreshFavorites';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { size } from '../../../theme/textStyle';
import { FavoriteLocationsCarousel } from './FavoriteLocationsScreen';

/**
 * A block that is switched off isn't mounted, so its hooks don't run either: without `showsItems`,
 * this page never calls `useRefreshFavorites`.
 */
export function UserFavorites() {
  const showsStores = useAppSelector(select.remoteConfig.showSaveFavoriteLocation);
  const showsItems = useAppSelector((state) => select.applicationConfig.configSelector(state).enableFavoriteItems);

  return (
    <Screen scroll>
      <AccountBanner bannerText={t('account.favoriteBanner')} />
      {showsStores ? <FavoriteStores /> : null}
      {showsItems ? <FavoriteItems /> : null}
    </Screen>
  );
}

function FavoriteStores() {
  const navigation = useNavigation<ScreenProps<'USER_FAVORITES'>['navigation']>();
  // This looks at the loaded restaurants, not at the favorite ids. A removed restaurant stays
  // loaded until the next load, so the link also remains after the last favorite is removed.
  const hasStores = useAppSelector((state) => select.searchLocations.list(state).length > 0);
  const manageAll = () => navigation.navigate('FAVORITE_LOCATIONS');

  return (
    <>
      <Heading title={t('account.locations')} onManageAll={hasStores ? manageAll : undefined} />
      <FavoriteLocationsCarousel />
    </>
  );
}

function FavoriteItems() {
  const viewAll = useOpenFavorites();
  // A missing list and an empty one both give false. Because the result is a boolean, going from
  // two items to three doesn't rerender this block.
  const hasItems = useAppSelector((state) => !!select.favoriteItems.list(state)?.length);
  // If favorite items are known, the carousel is shown, which loads them itself.
  const refresh = useRefreshFavorites(!hasItems);
  // The state of this request tells `ListFallback` what to show in place of the carousel, and
  // `refresh` doubles as its retry.
  const load = useLoadState('getFavoriteItems');

  return (
    <>
      <Heading title={t('account.menuItems')} onManageAll={hasItems ? viewAll : undefined} />
      {hasItems ? (
        // Without this view, the tiles would stretch to the bottom of the screen.
        <View>
          <FavouriteItemsCarousel isUserFavorites from={ERouteNames.FAVOURITES} onPressViewAll={viewAll} />
        </View>
      ) : (
        <ListFallback load={load} onRetry={refresh}>
          <EmptyFavoriteItems />
        </ListFallback>
      )}
    </>
  );
}

/**
 * Without `onManageAll`, only the title is shown. The page can have two links with the same text,
 * so the label adds the title, as in "Manage All, Locations", to tell them apart for screen
 * readers.
 */
function Heading({ title, onManageAll }: { title: string; onManageAll?: () => void }) {
  return (
    <View style={styles.heading}>
      <SmallBlockTitle role="heading" style={look.title}>
        {title}
      </SmallBlockTitle>
      {onManageAll ? (
        <SecondaryLink
          text={t('account.manageAll')}
          accessibilityLabel={`${t('account.manageAll')}, ${title}`}
          hitSlop={12}
          textStyle={look.link}
          onPress={onManageAll}
        />
      ) : null}
    </View>
  );
}

/**
 * The wrapping lets the link move below the title when both don't fit on one line.
 */
const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 20,
    marginHorizontal: 20,
  },
});

/**
 * The second argument serves the brands that have no entry of their own. The components above may
 * use this constant because they read it only when they render, after the module has loaded.
 */
const look = byBrand<{ title: AnyStyle; link: AnyStyle }>(
  {
    [BRAND_IDS.Mervos]: {
      title: { ...size(24, 30), fontFamily: 'MervosSirloin-Regular', fontWeight: os === 'ios' ? '900' : 'normal' },
      link: size(11),
    },
  },
  { title: { ...size(28, 32), fontWeight: '900' }, link: size(14) },
);
