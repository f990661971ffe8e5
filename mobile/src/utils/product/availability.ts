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

/** True if the default modifiers that can't be removed from the product, such as a burger's meat, are all available. */
export function hasAllDefaultModifiers(product?: Pick<MenuProduct, 'modifiers'>, products?: MenuProducts): boolean {
  // Check the ingredient itself, too. If onions have run out, "extra onions" may still be marked as available.
  const isInStock = ({ modifierProductId, modifierItems: intensities }: ModifierItem) =>
    intensities?.length
      ? products?.[modifierProductId]?.isAvailable !== false &&
        intensities.every(({ modifierProductId: id }) => !products?.[id] || isProductAvailable(id, products))
      : isProductAvailable(modifierProductId, products);

  return neededItemsOf(product).every(isInStock);
}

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

const unitsLeftOf = (items: readonly ModifierItem[], products?: MenuProducts) =>
  sumOf(items, ({ modifierProductId, maxQuantity = Infinity }) =>
    isProductAvailable(modifierProductId, products) ? maxQuantity : 0,
  );

/**
 * True if each required modifier group has enough available items to choose from. Ignores empty groups. Always true for
 * brands other than ZAQ.
 */
export function isSelectionsAvailable(groups?: readonly AnyModifierGroup[], products?: MenuProducts): boolean {
  if (!isBrandIn(BRAND_IDS.ZAQ)) return true;
  return !!groups?.every(
    ({ minQuantity = 0, modifierItems = [] }) =>
      modifierItems.length === 0 || minQuantity <= unitsLeftOf(modifierItems, products),
  );
}

/** True if every slot of a combo, such as "drink", can still be filled. A combo without slots can't be sold. */
export const isChildItemsAvailable = (slots: readonly ChildSlot[] = [], products?: MenuProducts): boolean =>
  slots.length > 0 && slots.every((slot) => getFlatProducts([slot]).some(({ id }) => canBeMade(id, products)));

/** True if a combo's main item, such as the burger, is available. `canBeMade` checks this only for Nobix. */
function isMainEntreeAvailable({ childProducts = [] }: MenuProduct, products?: MenuProducts): boolean {
  const marked = childProducts.filter(({ isEntree }) => isEntree);
  const entrees = getFlatProducts(marked.length > 0 ? marked : childProducts.slice(0, 1)).map(({ id }) => id);
  // Nobix sells a combo only if the first slot's default item, usually the main item, is available. Without a default
  // item, all possible main items must be available.
  const defaultId = childProducts[0]?.defaultProductId;
  return entrees.length > 0 && (defaultId ? [defaultId] : entrees).every((id) => canBeMade(id, products));
}

/**
 * True if the product and the ingredients that can't be removed are available. At ZAQ, required modifier groups must
 * also have enough available items.
 */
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
  return (
    isChildItemsAvailable(product.childProducts, products) &&
    (!isBrandIn(BRAND_IDS.Nobix) || isMainEntreeAvailable(product, products))
  );
}
