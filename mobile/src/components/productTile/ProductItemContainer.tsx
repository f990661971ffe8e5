import { memo, useEffect } from 'react';
import { FAVORITES_CATEGORY_ID } from '../../config/constants/menu';
import { isCategoryEqual } from '../../utils/menu/productCategories';
import { EntryBoundary } from '../errors/EntryBoundary';
import { MenuProductTile } from './MenuProductTile';
import type { ProductTileProps } from './ProductTileProps';
import { useTileFavorite } from './useTileFavorite';

/**
 * The tile of a product or a favorite. Keep `memo`, so that tiles with unchanged props don't rerender with their list.
 * The React Compiler doesn't prevent such rerenders.
 */
export const ProductItemContainer = memo(function ProductItemContainer(tile: ProductTileProps) {
  const { fireViewItemAnalyticsEvent, listName } = tile;
  useEffect(() => {
    fireViewItemAnalyticsEvent?.();
  }, [fireViewItemAnalyticsEvent]);

  return (
    <EntryBoundary place="product tile">
      {isCategoryEqual(listName, FAVORITES_CATEGORY_ID) ? (
        <FavoriteTile tile={tile} />
      ) : (
        <MenuProductTile tile={tile} />
      )}
    </EntryBoundary>
  );
});

// A separate component, so that normal tiles don't calculate a favorite's prices.
function FavoriteTile({ tile }: { tile: ProductTileProps }) {
  return <MenuProductTile tile={tile} favorite={useTileFavorite(tile)} />;
}
