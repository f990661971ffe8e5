import { memo, useEffect } from 'react';
import { FAVORITES_CATEGORY_ID } from '../../config/constants/menu';
import { isCategoryEqual } from '../../utils/menu/productCategories';
import { EntryBoundary } from '../errors/EntryBoundary';
import { MenuProductTile } from './MenuProductTile';
import type { ProductTileProps } from './ProductTileProps';
import { useTileFavorite } from './useTileFavorite';

/** Keep `memo`. Otherwise, even with the React Compiler, all tiles rerender with their list. */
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
