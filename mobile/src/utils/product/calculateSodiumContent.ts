import { type MenuProduct, sodiumOf, sumOf } from '@corvane/core';

/** In milligrams. */
export const calculateSodiumContent = (
  products: readonly (Pick<MenuProduct, 'nutritionData'> | null | undefined)[] = [],
): number => sumOf(products, sodiumOf);
