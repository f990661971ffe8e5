import type { MenuCategory } from '@corvane/core';

export type MenuRouteParams = {
  /** A link's category or product, which opens once the menu has loaded. */
  MENU: { productNavObj?: { categoryId?: string; productId?: string } } | undefined;
  NESTED_MENU: { category: MenuCategory };
  /** The account's stack sets `isUserFavorites` as an initial parameter. */
  PRODUCTS: { category: MenuCategory; isUserFavorites?: boolean };
};
