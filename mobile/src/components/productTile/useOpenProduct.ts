/*
 * Returns the press handler that opens a tile's product and reports the tap. A favorite with child
 * items can go to the combo review screen; other taps go to the page that `productPage` chooses.
 * The tile's own view event fires before the navigation, and the remaining analytics calls come
 * after it.
 */
import { useNavigation } from '@react-navigation/native';
import { OPTIMIZELY_EVENTS } from '../../analytics/experiments/experimentVocabulary';
import { useOptimizely } from '../../analytics/experiments/useOptimizely';
import { ERouteNames } from '../../analytics/vocabulary/ERouteNames';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import type { ScreenProps } from '../../config/navigation/routeParams';
import { EModalScreens } from '../../config/navigation/routes';
import { useStoreInfoForLogEvents } from '../../hooks/stores/useStoreInfoForLogEvents';
import { productPage } from '../../utils/menu/menuPages';
import { FROM_EMPTY_BAG_FAVORITES } from '../productPage/productOrigin';
import type { ProductTileProps } from './ProductTileProps';
import type { TileFavorite } from './useTileFavorite';
import type { TileProduct } from './useTileProduct';

export function useOpenProduct(tile: ProductTileProps, facts: TileProduct, favorite?: TileFavorite) {
  const navigation = useNavigation<ScreenProps<'PRODUCTS'>['navigation']>();
  const { handleEventTrack } = useOptimizely();
  const { viewPdpWithMParticle } = useStoreInfoForLogEvents();

  return () => {
    const { id, categoryValidity, category, favoriteItemHashCode: favHashCode, itemPosition: index } = tile;
    const { displayName, defaultPrice } = facts.product;
    // Tells the next screen where the tap came from. Favorites in the empty bag get their own
    // constant, because `listName` alone wouldn't set them apart.
    const from = favorite && tile.from === ERouteNames.EMPTY_BAG ? FROM_EMPTY_BAG_FAVORITES : tile.listName;
    const selectedChildProducts = favorite?.line.childItems;

    tile.optimizelyViewItemEvent?.();
    // The review screen needs child items that are already chosen, and only a favorite brings
    // them. Without a store, even such a favorite opens the normal page.
    if (isBrandIn(BRAND_IDS.Nobix) && selectedChildProducts && facts.hasStore) {
      navigation.navigate(EModalScreens.PRODUCT_COMBO_REVIEW, { id, displayName, from, selectedChildProducts });
    } else {
      const page = productPage(facts.product, { id, categoryValidity, from, favHashCode, index, category });
      navigation.navigate(page.name, page.params);
    }

    tile.fireModifyBagAnalyticsEvent?.();
    handleEventTrack(OPTIMIZELY_EVENTS.PDP_CLICK, { item_name: displayName });
    // `||` also skips 0 and empty texts, which `??` would keep. With a `defaultPrice` of 0 and a
    // `basePrice` of 5.99, the event reports 5.99.
    viewPdpWithMParticle({
      productId: id,
      displayName: displayName || favorite?.label || '',
      totalPrice: defaultPrice || facts.basePrice,
      quantity: 1,
    });
  };
}
