import type { MenuCategory } from '@corvane/core';

export type MenuRouteParams = {
  /** A link's category or product, by its id or by the names in the link's path. It opens once the menu has loaded. */
  MENU: { productNavObj?: { categoryId?: string; productId?: string; menuSegments?: readonly string[] } } | undefined;
  NESTED_MENU: { category: MenuCategory };
  /** The account's stack sets `isUserFavorites` as an initial parameter. */
  PRODUCTS: { category: MenuCategory; isUserFavorites?: boolean };
};
