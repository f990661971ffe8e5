/*
 * Renders the customer's favorites as a carousel in two forms: a titled one with up to ten tiles,
 * and the account's preview with up to four. The available favorites decide whether anything
 * appears, and the chosen store decides which list is drawn. Each tile gets
 * `FAVORITES_CATEGORY_ID` as its list name, which makes `ProductItemContainer` load the saved
 * favorite for it.
 */
import {
  CardTitle,
  Carousel,
  DetailsHeader,
  type DetailsHeaderProps,
  HeaderTwo,
  PrimaryLink,
  SecondaryLink,
  UniversalSubheader6,
} from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { byBrand, isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { FAVORITES_CATEGORY_ID } from '../../config/constants/menu';
import { BRANDS_WITHOUT_HEADER_STRIPE } from '../../config/features/menu';
import { EHomeTabScreens } from '../../config/navigation/routes';
import { useAreFavoritesEnabled, useRefreshFavorites } from '../../hooks/favorites/useRefreshFavorites';
import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { homeHeadingFont } from '../../theme/homeHeadingFont';
import { newestFirst } from '../../utils/favorites/favoriteList';
import { ProductItemContainer } from './ProductItemContainer';
import { carouselCard } from './tileStyles';

type Props = {
  onPressViewAll: () => void;
  /** "HOME", or a name from `ERouteNames`. */
  from: string;
  /** True for the preview in the account: only the newest items, without a title. */
  isUserFavorites?: boolean;
};

const PREVIEW_LENGTH = 4;
const MOST_TILES = 10;

/** Shows nothing if no favorite is available. */
export function FavouriteItemsCarousel({ onPressViewAll, from, isUserFavorites = false }: Props) {
  useRefreshFavorites();
  const hasFavorites = useAreFavoritesEnabled();
  const available = useAppSelector(select.favoriteItems.availableFavorites);
  const all = useAppSelector(select.favoriteItems.list);
  const hasStore = useAppSelector((state) => !!select.user.store(state));
  // This return has to stay below all the hooks above. React needs the same hooks in the same
  // order on each render, and this condition can change between renders.
  if (!hasFavorites || available.length === 0) return null;

  // Without a store, the tiles come from the `list` selector instead, although the check above
  // still requires at least one available favorite. That list can be missing, hence the empty
  // fallback.
  const favorites = hasStore ? available : (all ?? []);
  // Sorting must come before `slice`, or the preview would hold the first four favorites of the
  // list and not the newest four. With 6 favorites, the preview shows 4 tiles and a "view all"
  // card, since 6 > 4; with exactly 4 there is no card.
  const shown = isUserFavorites ? newestFirst(favorites).slice(0, PREVIEW_LENGTH) : favorites.slice(0, MOST_TILES);

  return (
    <Carousel
      data={shown}
      keyExtractor={({ favHashCode }) => favHashCode}
      renderCaption={() => (isUserFavorites ? null : <Caption from={from} onPressViewAll={onPressViewAll} />)}
      renderItem={({ item }) => (
        <ProductItemContainer
          inCarousel
          id={item.productId}
          listName={FAVORITES_CATEGORY_ID}
          from={from}
          favoriteItemHashCode={item.favHashCode}
          isFavoriteItem={isUserFavorites}
          cardStyle={styles.tile}
        />
      )}
      ListFooterComponent={
        isUserFavorites && favorites.length > PREVIEW_LENGTH ? (
          <View style={[carouselCard, styles.tile, styles.viewAllCard]}>
            <PrimaryLink text={t('common.viewAll')} textStyle={styles.viewAllText} onPress={() => onPressViewAll()} />
          </View>
        ) : null
      }
      contentContainerStyle={styles.tiles}
    />
  );
}

const StripedTitle = (props: DetailsHeaderProps) => <DetailsHeader {...props} headerStyle={homeHeadingFont} />;
/**
 * Both titles are fixed when the module loads, so their component type stays the same across
 * renders and React doesn't remount them. `StripedTitle` has to be defined first.
 */
const HomeTitle = isBrandIn(BRANDS_WITHOUT_HEADER_STRIPE) ? HeaderTwo : StripedTitle;
const OtherTitle = byBrand({ [BRAND_IDS.Mervos]: UniversalSubheader6 }, CardTitle);

function Caption({ from, onPressViewAll }: Props) {
  const title = t('bag.getYourFavouritesTitle');
  // `as const` keeps the type of `role` at the literal "heading"; it would otherwise widen to
  // `string`, which a `role` prop doesn't accept.
  const heading = { testID: `${title} - categoryNameHeader`, role: 'heading', style: styles.title } as const;

  return (
    <View style={styles.caption}>
      {from === EHomeTabScreens.HOME ? (
        <HomeTitle {...heading}>{title}</HomeTitle>
      ) : (
        <OtherTitle {...heading} maxFontSizeMultiplier={1.1}>
          {title}
        </OtherTitle>
      )}
      <SecondaryLink
        text={t('common.viewAll')}
        testID="view-all-favourites-from-bag-section"
        onPress={() => onPressViewAll()}
      />
    </View>
  );
}

/**
 * `flexShrink` lets a long title give way, so that the link next to it stays within the row.
 */
const styles = StyleSheet.create({
  caption: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginHorizontal: 20,
  },
  title: { flexShrink: 1 },
  tiles: { paddingTop: 16, paddingBottom: 24 },
  tile: { flexGrow: 1, marginRight: 16 },
  viewAllCard: { alignItems: 'center', justifyContent: 'center' },
  viewAllText: { fontSize: byBrand({ [BRAND_IDS.Mervos]: 11 }, 14) },
});
