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

/**
 * Marks the end of an unavailable item's title, in a string that lists modifiers or a combo's items. Pages strike such
 * titles through. The mark is an invisible character, because any visible character may also occur in the menu's texts.
 */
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

/** True if all items that can't be removed from the product are available. Other default modifiers aren't checked. */
export function hasAllDefaultModifiers(product?: Pick<MenuProduct, 'modifiers'>, products?: MenuProducts): boolean {
  // Checkout rejects a dish if an ingredient that can't be removed has run out, even if the ingredient's intensities
  // (such as "extra") are still marked as available.
  const isInStock = ({ modifierProductId, modifierItems: intensities }: ModifierItem) =>
    intensities?.length
      ? products?.[modifierProductId]?.isAvailable !== false &&
        intensities.every(({ modifierProductId: id }) => !products?.[id] || isProductAvailable(id, products))
      : isProductAvailable(modifierProductId, products);

  return neededItemsOf(product).every(isInStock);
}

/**
 * True if the items that can't be removed from the product, such as a burger's meat, are available. If the first
 * modifier group is empty, returns false, because the product's ingredients should be in it. If there are no modifier
 * groups, checks only the product itself.
 */
export function hasMainIngredient(productId: string, products?: MenuProducts): boolean {
  const product = products?.[productId];
  const [firstGroup] = product?.modifiers ?? [];
  if (!firstGroup) return isProductAvailable(productId, products);
  return !!firstGroup.modifierItems?.length && hasAllDefaultModifiers(product, products);
}

const unitsLeftOf = (items: readonly ModifierItem[], products?: MenuProducts) =>
  sumOf(items, ({ modifierProductId, maxQuantity = Infinity }) =>
    isProductAvailable(modifierProductId, products) ? maxQuantity : 0,
  );

/** At ZAQ, true if each required group still has enough available items. Always true for the other brands. */
export function isSelectionsAvailable(groups?: readonly AnyModifierGroup[], products?: MenuProducts): boolean {
  if (!isBrandIn(BRAND_IDS.ZAQ)) return true;
  return !!groups?.every(
    ({ minQuantity = 0, modifierItems = [] }) =>
      modifierItems.length === 0 || minQuantity <= unitsLeftOf(modifierItems, products),
  );
}

/** True if every slot of a combo can still be filled. A combo without slots can't be sold. */
export const isChildItemsAvailable = (slots: readonly ChildSlot[] = [], products?: MenuProducts): boolean =>
  slots.length > 0 && slots.every((slot) => getFlatProducts([slot]).some(({ id }) => canBeMade(id, products)));

/**
 * True if the main item of a Nobix combo is available. This is the default item of the first slot, because the combo's
 * page starts with it. If the slot has no default item, every possible main item must be available.
 */
function isMainEntreeAvailable({ childProducts = [] }: MenuProduct, products?: MenuProducts): boolean {
  const marked = childProducts.filter(({ isEntree }) => isEntree);
  const entrees = getFlatProducts(marked.length > 0 ? marked : childProducts.slice(0, 1)).map(({ id }) => id);
  const defaultId = childProducts[0]?.defaultProductId;
  return entrees.length > 0 && (defaultId ? [defaultId] : entrees).every((id) => canBeMade(id, products));
}

/**
 * True if the product and the items that can't be removed from it are available. At ZAQ, its required groups must also
 * have enough available items left.
 */
export const isAvailableWithNeededItems = (product: MenuProduct | undefined, products?: MenuProducts): boolean =>
  !!product?.isAvailable &&
  hasAllDefaultModifiers(product, products) &&
  isSelectionsAvailable(product.modifiers ?? [], products);

/** True if the dish and everything that it needs are available. A combo also needs an available item for each slot. */
export function canBeMade(productId: string | undefined, products?: MenuProducts): boolean {
  const product = products?.[productId ?? ''];
  if (!product || !isAvailableWithNeededItems(product, products)) return false;
  // For a ZAQ dish, don't check the first modifier group, because it may contain something else than the ingredients.
  if (!product.hasChildItems) return isBrandIn(BRAND_IDS.ZAQ) || hasMainIngredient(product.id, products);
  return (
    isChildItemsAvailable(product.childProducts, products) &&
    (!isBrandIn(BRAND_IDS.Nobix) || isMainEntreeAvailable(product, products))
  );
}

/**
 * True if the product has sizes, and not all of them are unavailable. The app never calls this. It is kept because
 * `utils/index.ts` exports it. @public
 */
export const showProductSizeUnavailableMessage = (sizes?: readonly unknown[], areAllUnavailable?: boolean): boolean =>
  !!sizes?.length && !areAllUnavailable;
