import { type MenuProduct, sodiumOf, sumOf } from '@corvane/core';
import { MAX_SODIUM_CONTENT } from '../../config/constants/menu';

/** Returns the total sodium of the products in milligrams. */
export const calculateSodiumContent = (
  products: readonly (Pick<MenuProduct, 'nutritionData'> | null | undefined)[] = [],
): number => sumOf(products, sodiumOf);

/** True if the law in the store's area requires a warning for this amount of sodium. */
export const isSodiumWarningRequired = (area: { icon?: string; message?: unknown }, sodium: number): boolean =>
  !!area.icon && !!area.message && sodium >= MAX_SODIUM_CONTENT;
