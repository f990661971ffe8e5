import type { FavoriteChildItem, FavoriteItem, MenuCategory, MenuProducts, TimeInput } from '@corvane/core';
import { lruMemoize } from '@reduxjs/toolkit';
import { isDishOrderable } from '../bag/lineAvailability';
import { getFlatModifiers } from '../bag/lineContents';
import { isSelectedItemValidAtDate } from '../menu/productCategories';
import { isProductAvailable } from '../product/availability';

type MenuAtTime = [
  products: MenuProducts | undefined,
  categories: readonly MenuCategory[] | undefined,
  menuTime: TimeInput,
  timeZone: string | undefined,
  checksValidity: boolean,
];

const modifiersOf = (parts: readonly Pick<FavoriteChildItem, 'modifierGroups'>[]) =>
  parts.flatMap(({ modifierGroups }) => getFlatModifiers(modifierGroups)).filter(({ productId }) => productId);

/** Despite the name, doesn't calculate a price. */
export function extractFavoriteItemModifiersAndPrice(favorite: Pick<FavoriteItem, 'modifierGroups' | 'childItems'>): {
  flattenedModifiers: FavoriteChildItem[];
} {
  const children = favorite.childItems ?? [];
  const modifiers = modifiersOf(children.length > 0 ? children : [favorite]);
  const bareChildren = children.map(({ modifierGroups: _, ...child }) => child);
  return { flattenedModifiers: [...bareChildren, ...modifiers, ...modifiersOf(modifiers)] };
}

/** With `checksValidity`, an available favorite must also be served at `menuTime`. */
export function partitionByAvailability(
  favorites: readonly FavoriteItem[] | undefined,
  ...[products, categories, menuTime, timeZone, checksValidity]: MenuAtTime
): { availableItems: FavoriteItem[]; unavailableItems: FavoriteItem[] } {
  const isAvailable = (favorite: FavoriteItem) => {
    const product = products?.[favorite.productId];
    const parts = extractFavoriteItemModifiersAndPrice(favorite).flattenedModifiers;
    // Choices that have left the menu don't matter, because the app removes or replaces them before it fills the bag.
    const isSoldOut = (id: string) => !!products?.[id] && !isProductAvailable(id, products);
    return (
      !!product &&
      isDishOrderable(favorite, products) &&
      !parts.some(({ productId, quantity }) => quantity > 0 && isSoldOut(productId)) &&
      (!checksValidity || isSelectedItemValidAtDate(categories, menuTime, timeZone, product.categoryIds))
    );
  };
  const listed = (favorites ?? []).filter(({ productId }) => productId);
  const availableItems = listed.filter(isAvailable);
  return { availableItems, unavailableItems: listed.filter((favorite) => !availableItems.includes(favorite)) };
}

/** A favorite that was just saved may lack `createdDate`, so favorites without this date come first. */
export function newestFirst(favorites: readonly FavoriteItem[]): FavoriteItem[] {
  const isAfter = ({ createdDate: first }: FavoriteItem, { createdDate: second }: FavoriteItem) =>
    !!second && (!first || first > second);
  return [...favorites].reverse().sort((a, b) => Number(isAfter(b, a)) - Number(isAfter(a, b)));
}

/** The available favorites come first. Memoized, because lists render again when they get another array. */
export const transformFavoriteListData = lruMemoize(
  (favorites: readonly FavoriteItem[] | undefined, ...menu: MenuAtTime): (FavoriteItem & { id: string })[] => {
    const { availableItems, unavailableItems } = partitionByAvailability(favorites, ...menu);
    return [...newestFirst(availableItems), ...newestFirst(unavailableItems)].map((favorite) => ({
      id: favorite.productId,
      ...favorite,
    }));
  },
);
