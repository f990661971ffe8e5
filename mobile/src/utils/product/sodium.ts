import { type MenuProduct, sodiumOf, sumOf } from '@corvane/core';
import { MAX_SODIUM_CONTENT } from '../../config/constants/menu';

/** In milligrams. */
export const calculateSodiumContent = (
  products: readonly (Pick<MenuProduct, 'nutritionData'> | null | undefined)[] = [],
): number => sumOf(products, sodiumOf);

export const isSodiumWarningRequired = (area: { icon?: string; message?: unknown }, sodium: number): boolean =>
  !!area.icon && !!area.message && sodium >= MAX_SODIUM_CONTENT;
