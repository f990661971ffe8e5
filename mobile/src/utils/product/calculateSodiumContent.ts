import { type MenuProduct, SODIUM_STRING, sumOf } from '@corvane/core';

/** In milligrams. A value that cannot be read adds nothing, so that it never hides the warning for the others. */
export const calculateSodiumContent = (
  products: readonly (Pick<MenuProduct, 'nutritionData'> | null | undefined)[] = [],
): number =>
  sumOf(products, (product) => {
    const facts = product?.nutritionData?.nutritionalFacts;
    return Number(facts?.find(({ name }) => name?.toLowerCase().includes(SODIUM_STRING))?.value) || 0;
  });
