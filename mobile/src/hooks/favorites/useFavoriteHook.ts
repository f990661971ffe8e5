import { generateUniqueHash, type MenuProducts, type NewBagLine, type ProductConfiguration } from '@corvane/core';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { createFavoriteItemPayload } from '../../utils/favorites/favoritePayload';
import { transformFavoriteItemToBagItemPayload } from '../../utils/favorites/favoriteToBag';
import { useFavoriteItem } from './useFavoriteItem';
import type { FavoritePlacement } from './useManageFavoriteItem';

export type FavoriteConfiguration = ProductConfiguration & { quantity: number; displayName?: string };

function useStoredFavorite(favHashCode?: string) {
  return useAppSelector((state) => select.favoriteItems.list(state)?.find((item) => item.favHashCode === favHashCode));
}

/** Components use `useFavoriteHeart`, which calls this hook. */
export function useFavoriteHook(configuration: FavoriteConfiguration, placement?: FavoritePlacement) {
  const { productId, quantity, displayName = '', modifierGroups, childItems } = configuration;
  const favHashCode = generateUniqueHash(configuration);
  const stored = useStoredFavorite(favHashCode);
  const { isAddedToFavorites, ...heart } = useFavoriteItem(
    stored?.productId === productId && !!stored.isFavorite,
    placement,
  );

  const favoriteItemPayload = createFavoriteItemPayload({
    isAddedToFavorites,
    productId,
    favHashCode,
    quantity,
    // If the customer removes a favorite and saves it again, keep its old label.
    customerFavLabel: stored?.customerFavLabel || displayName,
    modifierGroups,
    childItems,
    favItemUuid: stored?.favItemUuid,
  });
  return { ...heart, favoriteItemPayload };
}

/** Returns the favorite as a bag line, whose choices the product's page preselects. */
export function useFavoriteItemModifiers(favHashCode?: string, products?: MenuProducts): NewBagLine | undefined {
  const stored = useStoredFavorite(favHashCode);
  return stored && transformFavoriteItemToBagItemPayload(stored, products);
}
