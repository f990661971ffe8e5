import type { MenuCategory } from '@corvane/core';

/** Refers to a category or a product, either by its id or by the names in a deep link's path. */
export type MenuItemReference = { categoryId?: string; productId?: string; menuSegments?: readonly string[] };

export type MenuRouteParams = {
  /** The category or product to open after the menu has loaded. */
  MENU: { productNavObj?: MenuItemReference } | undefined;
  NESTED_MENU: { category: MenuCategory };
  /** `isUserFavorites` is true in the account's stack, where the screen lists the customer's favorites. */
  PRODUCTS: { category: MenuCategory; isUserFavorites?: boolean };
};
