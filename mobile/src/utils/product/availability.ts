import {
  type AnyModifierGroup,
  type ChildSlot,
  getFlatProducts,
  type MenuProduct,
  type MenuProducts,
  type ModifierItem,
  sumOf,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';

/** Append this invisible character to the title of an unavailable item. `Subtitles` then strikes the title through. */
export const UNAVAILABLE_MARK = '\u2063';

/**
 * True if the menu contains the product, and marks it as available. Doesn't check the product's ingredients:
 * `canBeMade` does.
 */
export const isProductAvailable = (productId: string, products?: MenuProducts): boolean =>
  products?.[productId]?.isAvailable === true;

/** Returns the items that can't be removed from the product, such as a burger's meat. */
export const neededItemsOf = (product?: Pick<MenuProduct, 'modifiers'>): ModifierItem[] =>
  (product?.modifiers ?? [])
    .flatMap((group) => group.modifierItems ?? [])
    .filter(({ minQuantity = 0 }) => minQuantity > 0);

/** True if the ingredient is available in at least one amount, such as "regular" or "extra". */
function isInStock({ modifierProductId: id, modifierItems: amounts = [] }: ModifierItem, products?: MenuProducts) {
  // If onions have run out, "extra onions" may still be marked as available.
  if (products?.[id]?.isAvailable === false) return false;
  return (
    isProductAvailable(id, products) || amounts.some((amount) => isProductAvailable(amount.modifierProductId, products))
  );
}

/** True if the default modifiers that can't be removed from the product, such as a burger's meat, are all available. */
export const hasAllDefaultModifiers = (product?: Pick<MenuProduct, 'modifiers'>, products?: MenuProducts): boolean =>
  neededItemsOf(product).every((item) => isInStock(item, products));

/**
 * True if the dish's main ingredients, such as a burger's meat, are available. Customers can't remove these
 * ingredients. For a dish without modifier groups, checks whether the dish itself is available.
 */
export function hasMainIngredient(productId: string, products?: MenuProducts): boolean {
  const product = products?.[productId];
  const [firstGroup] = product?.modifiers ?? [];
  if (!firstGroup) return isProductAvailable(productId, products);
  // The first group should list the dish's ingredients. If it is empty, the main ingredient is missing, so return
  // false.
  return !!firstGroup.modifierItems?.length && hasAllDefaultModifiers(product, products);
}

/** True if each required modifier group has enough available items to choose from. Ignores empty groups. */
export const isSelectionsAvailable = (groups?: readonly AnyModifierGroup[], products?: MenuProducts): boolean =>
  !!groups?.every(({ minQuantity = 0, modifierItems = [] }) => {
    const inStock = modifierItems.filter((item) => isInStock(item, products));
    // A default quantity can be above the maximum.
    const unitsLeft = sumOf(inStock, ({ maxQuantity = Infinity, defaultQuantity = 0 }) =>
      Math.max(maxQuantity, defaultQuantity),
    );
    return modifierItems.length === 0 || minQuantity <= unitsLeft;
  });

/** True if every slot of a combo, such as "drink", can still be filled. A combo without slots can't be sold. */
export const isChildItemsAvailable = (slots: readonly ChildSlot[] = [], products?: MenuProducts): boolean =>
  slots.length > 0 && slots.every((slot) => getFlatProducts([slot]).some(({ id }) => canBeMade(id, products)));

/** True if the product, its needed ingredients and enough items for each required group are available. */
export const isAvailableWithNeededItems = (product: MenuProduct | undefined, products?: MenuProducts): boolean =>
  !!product?.isAvailable &&
  hasAllDefaultModifiers(product, products) &&
  isSelectionsAvailable(product.modifiers ?? [], products);

/**
 * False if the dish or one of its needed ingredients is unavailable. Also false for a combo if a slot has no available
 * item.
 */
export function canBeMade(productId: string | undefined, products?: MenuProducts): boolean {
  const product = products?.[productId ?? ''];
  if (!product || !isAvailableWithNeededItems(product, products)) return false;
  // At ZAQ, an empty first modifier group doesn't mean that the dish is unavailable. So don't call `hasMainIngredient`,
  // which rejects such dishes.
  if (!product.hasChildItems) return isBrandIn(BRAND_IDS.ZAQ) || hasMainIngredient(product.id, products);
  return isChildItemsAvailable(product.childProducts, products);
}
