/*
 * Assembles one product tile: it gathers the product's facts, works out which actions are possible
 * and hands texts, image, badges and buttons to `ProductItem`. Normal tiles and favorites share
 * this component; a given `favorite` takes precedence for availability and for the choice between
 * adding and modifying. `TileButtons` falls back to a view button when it gets neither of those
 * two handlers.
 */
import { ProductItem } from '@corvane/ui-kit';
import { OPTIMIZELY_EVENTS } from '../../analytics/experiments/experimentVocabulary';
import { useOptimizely } from '../../analytics/experiments/useOptimizely';
import { ERouteNames } from '../../analytics/vocabulary/ERouteNames';
import { RewardsRoasterPlaceholder } from '../../assets/images/pictures';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { TOP_PICKS_CATEGORY_NAME } from '../../config/constants/menu';
import { useAreFavoritesEnabled } from '../../hooks/favorites/useRefreshFavorites';
import { useIsServedAtOrderTime } from '../../hooks/menu/useIsServedAtOrderTime';
import { isCategoryEqual } from '../../utils/menu/productCategories';
import { TileHeart, TileSize } from './favoriteParts';
import type { ProductTileProps } from './ProductTileProps';
import { TileBadge } from './TileBadge';
import { TileButtons } from './TileButtons';
import { TileDescription } from './TileDescription';
import { TileSodiumMark } from './TileSodiumMark';
import { getTileOverrides } from './tileRules';
import { carouselTileStyles, gridTileStyles } from './tileStyles';
import { useOpenProduct } from './useOpenProduct';
import { useQuickAdd } from './useQuickAdd';
import type { TileFavorite } from './useTileFavorite';
import { type TileProduct, useTileProduct } from './useTileProduct';

type Props = { tile: ProductTileProps; favorite?: TileFavorite };

export function MenuProductTile({ tile, favorite }: Props) {
  const facts = useTileProduct(tile.id);
  const quickAdd = useQuickAdd(tile, facts, favorite);
  const openProduct = useOpenProduct(tile, facts, favorite);
  const hasFavorites = useAreFavoritesEnabled();
  const { handleEventTrack } = useOptimizely();

  const overrides = getTileOverrides(tile);
  // `||` lets an empty name fall through to the next source, which `??` would not do.
  const name = overrides.name || facts.name || favorite?.label || '';
  const isServed = useIsServedAtOrderTime(tile.id, tile.categoryValidity);
  // A favorite's own `isAvailable` counts even when it is false; only a missing value falls back
  // to the product's. In both cases the product must also be served at the order time.
  const isAvailable = (favorite?.isAvailable ?? facts.isAvailable) && isServed;
  const actionsEnabled = facts.isOrderable && isAvailable;

  // Only the modify button goes through here. A press on the tile or on the view button calls
  // `openProduct` directly and so sends no modify event.
  function modify() {
    handleEventTrack(OPTIMIZELY_EVENTS.PRODUCT_MODIFY_CLICK, { item_name: name });
    tile.optimizelyModifyBagEvent?.();
    openProduct();
  }

  // When actions are enabled, a favorite gets the add button if `isAsSaved` is true and the modify
  // button if it is false, never both. A normal tile's two flags are checked separately, so it can
  // show both.
  return (
    <ProductItem
      displayName={name}
      image={overrides.image || facts.image}
      fallbackImage={isBrandIn(BRAND_IDS.ZAQ) ? RewardsRoasterPlaceholder : undefined}
      styles={tile.inCarousel ? carouselTileStyles : gridTileStyles}
      style={tile.cardStyle}
      onPress={openProduct}
      upperContent={
        <>
          <TileBadge productId={tile.id} isNew={tile.showProductBadge} experimentText={tile.productDetails?.badge} />
          {favorite && hasFavorites ? <TileHeart line={favorite.saved} name={name} /> : null}
        </>
      }
      subtitleContent={
        <>
          {isBrandIn(BRAND_IDS.ZAQ) ? <TileSodiumMark productId={tile.id} /> : null}
          {favorite || tile.isAnotherSize ? <TileSize productId={tile.id} /> : null}
        </>
      }
      description={<TileDescription {...{ tile, facts, favorite, isAvailable, isServed }} />}
      showFooter={hasButtons({ tile, favorite }, facts, isAvailable)}
      footerContent={
        <TileButtons
          name={name}
          labels={tile.productCTALabels}
          onAdd={actionsEnabled && (favorite?.isAsSaved ?? facts.canQuickAdd) ? quickAdd : undefined}
          onModify={actionsEnabled && (favorite ? !favorite.isAsSaved : facts.canModify) ? modify : undefined}
          onView={openProduct}
        />
      }
    />
  );
}

/**
 * Decides whether the tile has a footer, which is in question only for `Nobix`.
 */
function hasButtons({ tile, favorite }: Props, facts: TileProduct, isAvailable: boolean): boolean {
  if (!isBrandIn(BRAND_IDS.Nobix)) return true;
  if (tile.from === ERouteNames.MENU && !favorite) return false;
  const isPersonalList = !!favorite || isCategoryEqual(tile.listName, TOP_PICKS_CATEGORY_NAME);
  // An unavailable product keeps its footer, which then holds just the view button. An available
  // one that can't be ordered has a footer only in a personal list: a "Top Picks" tile gets one
  // while no store is chosen, but the same product in another category's list does not.
  return facts.isOrderable || !isAvailable || (isPersonalList && (!facts.hasStore || facts.isAtLimit));
}
