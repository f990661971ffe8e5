import { ERouteNames } from '../../analytics/vocabulary/ERouteNames';
import { TOP_PICKS_CATEGORY_NAME } from '../../config/constants/menu';
import type { ProductTileProps } from './ProductTileProps';

/** Experiments can replace a product's name and picture in the menu and in home's top picks. */
export function getTileOverrides(tile: ProductTileProps): { name?: string; image?: string } {
  if (tile.from === ERouteNames.MENU) {
    return { name: tile.productDetails?.displayName, image: tile.productDetails?.image };
  }
  return tile.listName === TOP_PICKS_CATEGORY_NAME
    ? { name: tile.topPicksProductName, image: tile.topPicksProductImage }
    : {};
}
