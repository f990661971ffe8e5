import type { MenuCategory } from '@corvane/core';

/** `menuSegments` are the names in a deep link's path. */
export type MenuItemReference = { categoryId?: string; productId?: string; menuSegments?: readonly string[] };

export type MenuRouteParams = {
  /** Opened after the menu has loaded. */
  MENU: { productNavObj?: MenuItemReference } | undefined;
  NESTED_MENU: { category: MenuCategory };
  /** `isUserFavorites`: the screen lists the customer's favorites, in the account's stack. */
  PRODUCTS: { category: MenuCategory; isUserFavorites?: boolean };
};
