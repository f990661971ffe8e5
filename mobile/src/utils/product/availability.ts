import type { AnyModifierGroup, ChildSlotEntry, MenuProduct, MenuProducts, ModifierItem } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';

type Combo = Pick<MenuProduct, 'childProducts'>;

/** Ends the title of whatever is not available in a text of modifiers or of a combo's children. */
export const UNAVAILABLE_MARK = '**';

export const isProductAvailable = (productId: string, products?: MenuProducts): boolean =>
  products?.[productId]?.isAvailable === true;

/** Whether every modifier that the product cannot do without can be served. */
export function hasAllDefaultModifiers(product?: Pick<MenuProduct, 'modifiers'>, products?: MenuProducts): boolean {
  // Checkout refuses a dish whose ingredient has run out, whatever is said of the ingredient's other levels.
  const canBeServed = ({ modifierProductId, modifierItems: intensities }: ModifierItem) =>
    intensities?.length
      ? products?.[modifierProductId]?.isAvailable !== false &&
        intensities.every(({ modifierProductId: id }) => !products?.[id] || isProductAvailable(id, products))
      : isProductAvailable(modifierProductId, products);

  return (product?.modifiers ?? [])
    .flatMap((group) => group.modifierItems ?? [])
    .filter(({ minQuantity = 0 }) => minQuantity > 0)
    .every(canBeServed);
}

/** Of a product with modifier groups, only the ingredients are judged, not the product itself. */
export function hasMainIngredient(productId: string, products?: MenuProducts): boolean {
  const product = products?.[productId];
  const [firstGroup] = product?.modifiers ?? [];
  if (!firstGroup) return isProductAvailable(productId, products);
  return !!firstGroup.modifierItems?.length && hasAllDefaultModifiers(product, products);
}

/** Whether each required group still has something to choose. */
export function isSelectionsAvailable(groups?: readonly AnyModifierGroup[], products?: MenuProducts): boolean {
  if (!isBrandIn(BRAND_IDS.ZAQ)) return true;
  return !!groups?.every(
    ({ minQuantity = 0, modifierItems = [] }) =>
      minQuantity <= 0 ||
      modifierItems.length === 0 ||
      modifierItems.some((item) => isProductAvailable(item.modifierProductId, products)),
  );
}

/**
 * Whether a product is there with something left for each choice that it asks for, as wings are not when their sauces have
 * run out. A combo needs such an item for each slot.
 */
export function canBeCompleted(product?: Partial<MenuProduct>, products?: MenuProducts): boolean {
  const hasChoices = (item?: Partial<MenuProduct>) => isSelectionsAvailable(item?.modifiers ?? [], products);
  const slots = product?.childProducts ?? [];
  return (
    !!product?.isAvailable &&
    hasChoices(product) &&
    slots.every((slot) => slot.products.some(({ id }) => hasChoices(products?.[id])))
  );
}

export const getFlattenedEntreeChildProducts = (combo?: Combo): ChildSlotEntry[] =>
  (combo?.childProducts ?? []).filter(({ isEntree }) => isEntree).flatMap(({ products }) => products);

/** Tests the first slot's default product, or every entrée where that slot names none. */
function mainEntreePasses(combo: Combo | undefined, test: (productId: string) => boolean): boolean {
  const entrees = getFlattenedEntreeChildProducts(combo);
  if (entrees.length === 0) return false;
  const defaultId = combo?.childProducts?.[0]?.defaultProductId;
  return defaultId ? test(defaultId) : entrees.every(({ id }) => test(id));
}

export const hasMainIngredients = (combo?: Combo, products?: MenuProducts): boolean =>
  mainEntreePasses(combo, (id) => hasMainIngredient(id, products));

export const isMainEntreeAvailable = (combo?: Combo, products?: MenuProducts): boolean =>
  mainEntreePasses(combo, (id) => isProductAvailable(id, products));

/** Whether a product, or a combo's entrée, is there with all that it cannot do without. */
export function canBeMade(productId: string | undefined, products?: MenuProducts): boolean {
  const product = products?.[productId ?? ''];
  if (!product?.isAvailable) return false;
  return product.hasChildItems
    ? isMainEntreeAvailable(product, products) && hasMainIngredients(product, products)
    : hasMainIngredient(product.id, products);
}

export function isMainEntreeAvailableWithIngredients(combo?: Combo, products?: MenuProducts): boolean {
  const entrees = getFlattenedEntreeChildProducts(combo);
  return (
    entrees.length > 0 && entrees.every(({ id }) => isProductAvailable(id, products) && hasMainIngredient(id, products))
  );
}

export const showProductSizeUnavailableMessage = (sizes?: readonly unknown[], areAllUnavailable?: boolean): boolean =>
  !!sizes?.length && !areAllUnavailable;

export const hasPreselectedModifiersAvailable = (modifiersText?: string): boolean =>
  !modifiersText?.includes(UNAVAILABLE_MARK);
