import {
  ActionCodes,
  createAllItemsCollection,
  isPredefinedModifier,
  type MenuProduct,
  type MenuProducts,
  type ModifierItem,
  type RemovalModifierTest,
  type SelectedModifierGroup,
} from '@corvane/core';
import { lruMemoize } from '@reduxjs/toolkit';
import { getFlatModifiers } from '../bag/lineContents';
import { getIntensityModifierByActionCode, removalIdsOf } from './modifierItems';

/** Keyed by the product id of the variant, such as "Extra onions". */
const variantsIn = lruMemoize((products: MenuProducts) => {
  const variants = new Map<string, { actionCode?: string; ingredientIds: Set<string> }>();
  for (const item of Object.values(products).flatMap((product) => createAllItemsCollection(product?.modifiers))) {
    for (const { modifierProductId: id, actionCodes } of item.modifierItems ?? []) {
      const variant = variants.get(id) ?? { actionCode: actionCodes?.[0], ingredientIds: new Set() };
      variants.set(id, variant);
      variant.ingredientIds.add(item.modifierProductId);
    }
  }
  return variants;
});

/** For example, `ActionCodes.NO` for "No onions". `undefined` for products that aren't variants. */
export const actionCodeOf = (productId: string, products: MenuProducts) =>
  variantsIn(products).get(productId)?.actionCode;

/** Onions, "No onions" and "Extra onions" are all amounts of onions. */
export const isAmountOf = (choiceId: string, ingredientId: string, products: MenuProducts): boolean =>
  choiceId === ingredientId || !!variantsIn(products).get(choiceId)?.ingredientIds.has(ingredientId);

/** True for a choice such as "No onions". */
export const isRemovalModifier = (productId: string, products: MenuProducts): boolean =>
  actionCodeOf(productId, products) === ActionCodes.NO;

/** Returns the sold-out ids and, for an ingredient such as onions, also its amounts, such as "extra onions". */
export const withAmounts = (soldOutIds: readonly string[], products: MenuProducts): string[] => [
  ...soldOutIds,
  ...[...variantsIn(products)].flatMap(([id, { actionCode, ingredientIds }]) => {
    const hasRunOut = [...ingredientIds].every((ingredientId) => soldOutIds.includes(ingredientId));
    return hasRunOut && actionCode !== ActionCodes.NO ? id : [];
  }),
];

/**
 * Returns a function that tells whether a product id means a removal ("No onions"). Pass this function to code that
 * can't read the menu.
 */
export const createRemovalTest =
  (products: MenuProducts = {}): RemovalModifierTest =>
  (productId) =>
    isRemovalModifier(productId, products);

const hasToBeAdded = (item: ModifierItem) =>
  item.modifierItems?.length
    ? !!getIntensityModifierByActionCode(item.modifierItems, ActionCodes.ADD)
    : !isPredefinedModifier(item);

/** True for "No onions" on a dish without onions. The choice may come from another size or restaurant. */
export function isNeedlessRemoval(productId: string, dish: MenuProduct | undefined, products: MenuProducts): boolean {
  if (!dish || !isRemovalModifier(productId, products)) return false;
  const items = createAllItemsCollection(dish.modifiers);
  const onions = items.filter((item) => variantsIn(products).get(productId)?.ingredientIds.has(item.modifierProductId));
  const isOfferedByDish = removalIdsOf(items).includes(productId);
  const hasOnions = !onions.every(hasToBeAdded);
  return !isOfferedByDish && !hasOnions;
}

/** Also checks removed modifiers (quantity 0), but not those that have left the menu. */
export const hasUnavailableModifiers = (selection: readonly SelectedModifierGroup[], products: MenuProducts): boolean =>
  getFlatModifiers(selection).some(({ productId }) => products[productId] && !products[productId].isAvailable);
