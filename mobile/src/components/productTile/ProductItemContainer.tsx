import { memo, useEffect } from 'react';
import { FAVORITES_CATEGORY_ID } from '../../config/constants/menu';
import { isCategoryEqual } from '../../utils/menu/productCategories';
import { EntryBoundary } from '../errors/EntryBoundary';
import { MenuProductTile } from './MenuProductTile';
import type { ProductTileProps } from './ProductTileProps';
import { useTileFavorite } from './useTileFavorite';

/**
 * The card of a menu product or a favourite, wherever one is listed.
 * The compiler cannot tell that `tile` is unchanged, since each render of a list makes a new props object.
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

// A component of its own, so that the tiles of a long category do not pay for a favourite's summaries.
function FavoriteTile({ tile }: { tile: ProductTileProps }) {
  return <MenuProductTile tile={tile} favorite={useTileFavorite(tile)} />;
}
