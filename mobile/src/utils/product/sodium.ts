import { type MenuProduct, sodiumOf, sumOf } from '@corvane/core';
import { MAX_SODIUM_CONTENT } from '../../config/constants/menu';

/** Returns the total sodium of the products in milligrams. */
export const calculateSodiumContent = (
  products: readonly (Pick<MenuProduct, 'nutritionData'> | null | undefined)[] = [],
): number => sumOf(products, sodiumOf);

/** True if the store's area has a legal warning about sodium, and this amount reaches the limit. */
export const isSodiumWarningRequired = (area: { icon?: string; message?: unknown }, sodium: number): boolean =>
  !!area.icon && !!area.message && sodium >= MAX_SODIUM_CONTENT;
