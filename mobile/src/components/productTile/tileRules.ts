import type { FilledChildSlot, MenuProduct, MenuProducts } from '@corvane/core';
import { ERouteNames } from '../../analytics/vocabulary/ERouteNames';
import { TOP_PICKS_CATEGORY_NAME } from '../../config/constants/menu';
import { isProductAvailable } from '../../utils/product/availability';
import { getPreselectedModifierIDsForCombo, preselectedModifiers } from '../../utils/product/modifierItems';
import type { ProductTileProps } from './ProductTileProps';

/** Whether everything that a quick add would put into the bag can be served. */
export function areDefaultsAvailable(
  product: Partial<MenuProduct>,
  slots: readonly FilledChildSlot[],
  products: MenuProducts,
): boolean {
  const defaultIds = product.hasChildItems
    ? [
        ...slots.map(({ defaultProductId = '' }) => defaultProductId),
        ...getPreselectedModifierIDsForCombo(product.childProducts?.[0]?.products[0], products),
      ]
    : preselectedModifiers(product.modifiers).map(({ modifierProductId }) => modifierProductId);
  return defaultIds.every((id) => isProductAvailable(id, products));
}

/** The name and picture that the tile's list wants instead of the product's own. Either may be empty. */
export function overridesOf(tile: ProductTileProps): { name?: string; image?: string } {
  if (tile.from === ERouteNames.MENU) {
    return { name: tile.productDetails?.displayName, image: tile.productDetails?.image };
  }
  return tile.listName === TOP_PICKS_CATEGORY_NAME
    ? { name: tile.topPicksProductName, image: tile.topPicksProductImage }
    : {};
}
