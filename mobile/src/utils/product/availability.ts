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
 * Ends the title of whatever is not available in a text of modifiers or of a combo's children. It is an invisible character,
 * because the menu's editors type all others.
 */
export const UNAVAILABLE_MARK = '\u2063';

export const isProductAvailable = (productId: string, products?: MenuProducts): boolean =>
  products?.[productId]?.isAvailable === true;

/** What the product cannot do without, such as a burger's meat. */
export const neededItemsOf = (product?: Pick<MenuProduct, 'modifiers'>): ModifierItem[] =>
  (product?.modifiers ?? [])
    .flatMap((group) => group.modifierItems ?? [])
    .filter(({ minQuantity = 0 }) => minQuantity > 0);

export function hasAllDefaultModifiers(product?: Pick<MenuProduct, 'modifiers'>, products?: MenuProducts): boolean {
  // Checkout refuses a dish whose ingredient has run out, whatever is said of the ingredient's other intensities.
  const isInStock = ({ modifierProductId, modifierItems: intensities }: ModifierItem) =>
    intensities?.length
      ? products?.[modifierProductId]?.isAvailable !== false &&
        intensities.every(({ modifierProductId: id }) => !products?.[id] || isProductAvailable(id, products))
      : isProductAvailable(modifierProductId, products);

  return neededItemsOf(product).every(isInStock);
}

/** Of a product with modifier groups, only the ingredients are judged, not the product itself. */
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

/** Whether each required group still has enough to choose from. */
export function isSelectionsAvailable(groups?: readonly AnyModifierGroup[], products?: MenuProducts): boolean {
  if (!isBrandIn(BRAND_IDS.ZAQ)) return true;
  return !!groups?.every(
    ({ minQuantity = 0, modifierItems = [] }) =>
      modifierItems.length === 0 || minQuantity <= unitsLeftOf(modifierItems, products),
  );
}

/** Whether every slot of a combo can still be filled. A combo without slots cannot be sold. */
export const isChildItemsAvailable = (slots: readonly ChildSlot[] = [], products?: MenuProducts): boolean =>
  slots.length > 0 && slots.every((slot) => getFlatProducts([slot]).some(({ id }) => canBeMade(id, products)));

/** The page of a Nobix combo starts with the first slot's usual entrée, and does not go on without it. */
function isMainEntreeAvailable({ childProducts = [] }: MenuProduct, products?: MenuProducts): boolean {
  const marked = childProducts.filter(({ isEntree }) => isEntree);
  const entrees = getFlatProducts(marked.length > 0 ? marked : childProducts.slice(0, 1)).map(({ id }) => id);
  const defaultId = childProducts[0]?.defaultProductId;
  return entrees.length > 0 && (defaultId ? [defaultId] : entrees).every((id) => canBeMade(id, products));
}

/** Whether a product is there with all that it can't do without. */
export const isAvailableWithNeededItems = (product: MenuProduct | undefined, products?: MenuProducts): boolean =>
  !!product?.isAvailable &&
  hasAllDefaultModifiers(product, products) &&
  isSelectionsAvailable(product.modifiers ?? [], products);

/** Whether a dish can be had, or a combo with something for each of its slots. Tiles, pickers, pages and the bag all ask this. */
export function canBeMade(productId: string | undefined, products?: MenuProducts): boolean {
  const product = products?.[productId ?? ''];
  if (!product || !isAvailableWithNeededItems(product, products)) return false;
  // ZAQ's dishes need not begin with a recipe.
  if (!product.hasChildItems) return isBrandIn(BRAND_IDS.ZAQ) || hasMainIngredient(product.id, products);
  return (
    isChildItemsAvailable(product.childProducts, products) &&
    (!isBrandIn(BRAND_IDS.Nobix) || isMainEntreeAvailable(product, products))
  );
}

/** @public */
export const showProductSizeUnavailableMessage = (sizes?: readonly unknown[], areAllUnavailable?: boolean): boolean =>
  !!sizes?.length && !areAllUnavailable;
