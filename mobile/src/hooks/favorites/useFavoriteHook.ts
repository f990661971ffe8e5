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

/** The heart button of a product as the customer has put it together. */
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
    // The back end gets its own label back as it wrote it.
    customerFavLabel: stored?.customerFavLabel || displayName,
    modifierGroups,
    childItems,
    favItemUuid: stored?.favItemUuid,
  });
  return { ...heart, favoriteItemPayload };
}

/** The choices with which a product's page starts for this favourite; nothing when no such favourite is stored. */
export function useFavoriteItemModifiers(favHashCode?: string, products?: MenuProducts): NewBagLine | undefined {
  const stored = useStoredFavorite(favHashCode);
  return stored && transformFavoriteItemToBagItemPayload(stored, products);
}
