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

/** Doesn't check the product's ingredients: `canBeMade` does. */
export const isProductAvailable = (productId: string, products?: MenuProducts): boolean =>
  products?.[productId]?.isAvailable === true;

/** The items that can't be removed from the product, such as a burger's meat. */
export const neededItemsOf = (product?: Pick<MenuProduct, 'modifiers'>): ModifierItem[] =>
  (product?.modifiers ?? [])
    .flatMap((group) => group.modifierItems ?? [])
    .filter(({ minQuantity = 0 }) => minQuantity > 0);

/** One available amount, such as "regular" or "extra", is enough. */
function isInStock({ modifierProductId: id, modifierItems: amounts = [] }: ModifierItem, products?: MenuProducts) {
  // If onions have run out, "extra onions" may still be marked as available.
  if (products?.[id]?.isAvailable === false) return false;
  return (
    isProductAvailable(id, products) || amounts.some((amount) => isProductAvailable(amount.modifierProductId, products))
  );
}

/** Despite the name, only checks items that can't be removed from the product, such as a burger's meat. */
export const hasAllDefaultModifiers = (product?: Pick<MenuProduct, 'modifiers'>, products?: MenuProducts): boolean =>
  neededItemsOf(product).every((item) => isInStock(item, products));

/** For a dish without modifier groups, checks whether the dish itself is available. */
export function hasMainIngredient(productId: string, products?: MenuProducts): boolean {
  const product = products?.[productId];
  const [firstGroup] = product?.modifiers ?? [];
  if (!firstGroup) return isProductAvailable(productId, products);
  // If the first group is empty, the main ingredient is missing, such as a burger's meat.
  return !!firstGroup.modifierItems?.length && hasAllDefaultModifiers(product, products);
}

/** Each required group must have enough available items to choose from. Empty groups don't matter. */
export const isSelectionsAvailable = (groups?: readonly AnyModifierGroup[], products?: MenuProducts): boolean =>
  !!groups?.every(({ minQuantity = 0, modifierItems = [] }) => {
    const inStock = modifierItems.filter((item) => isInStock(item, products));
    // A default quantity can be above the maximum.
    const unitsLeft = sumOf(inStock, ({ maxQuantity = Infinity, defaultQuantity = 0 }) =>
      Math.max(maxQuantity, defaultQuantity),
    );
    return modifierItems.length === 0 || minQuantity <= unitsLeft;
  });

/** A combo without slots can't be sold. */
export const isChildItemsAvailable = (slots: readonly ChildSlot[] = [], products?: MenuProducts): boolean =>
  slots.length > 0 && slots.every((slot) => getFlatProducts([slot]).some(({ id }) => canBeMade(id, products)));

export const isAvailableWithNeededItems = (product: MenuProduct | undefined, products?: MenuProducts): boolean =>
  !!product?.isAvailable &&
  hasAllDefaultModifiers(product, products) &&
  isSelectionsAvailable(product.modifiers ?? [], products);

/** For a combo, each slot must have an item that can be made. */
export function canBeMade(productId: string | undefined, products?: MenuProducts): boolean {
  const product = products?.[productId ?? ''];
  if (!product || !isAvailableWithNeededItems(product, products)) return false;
  // At ZAQ, the first group of an available dish may be empty, so don't call `hasMainIngredient`.
  if (!product.hasChildItems) return isBrandIn(BRAND_IDS.ZAQ) || hasMainIngredient(product.id, products);
  return isChildItemsAvailable(product.childProducts, products);
}
