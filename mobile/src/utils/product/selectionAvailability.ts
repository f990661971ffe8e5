import {
  ActionCodes,
  createAllItemsCollection,
  type FilledModifierItem,
  isPredefinedModifier,
  type MenuProduct,
  type MenuProducts,
  type ModifierItem,
  type RemovalModifierTest,
  type SelectedModifierGroup,
} from '@corvane/core';
import { lruMemoize } from '@reduxjs/toolkit';
import { getFlatModifiers } from '../bag/lineContents';
import { isProductAvailable } from './availability';
import { getIntensityModifierByActionCode, removalIdsOf } from './modifierItems';

/** The levels of all ingredients, such as "Extra onions", each with the ids of what it is a level of. */
const levelsIn = lruMemoize((products: MenuProducts) => {
  const levels = new Map<string, { actionCode?: string; ingredientIds: Set<string> }>();
  for (const item of Object.values(products).flatMap((product) => createAllItemsCollection(product?.modifiers))) {
    for (const { modifierProductId: id, actionCodes } of item.modifierItems ?? []) {
      const level = levels.get(id) ?? { actionCode: actionCodes?.[0], ingredientIds: new Set() };
      levels.set(id, level);
      level.ingredientIds.add(item.modifierProductId);
    }
  }
  return levels;
});

/** The code of a level, or nothing for what is no level. */
export const actionCodeOf = (productId: string, products: MenuProducts) =>
  levelsIn(products).get(productId)?.actionCode;

/** Whether this is "No onions" or the like. */
export const isRemovalModifier = (productId: string, products: MenuProducts): boolean =>
  actionCodeOf(productId, products) === ActionCodes.NO;

/** The same for carrying a choice over to a dish that may have no onions. */
export const createRemovalTest =
  (products: MenuProducts = {}): RemovalModifierTest =>
  (productId) =>
    isRemovalModifier(productId, products);

const hasToBeAdded = (item: ModifierItem) =>
  item.modifierItems?.length
    ? !!getIntensityModifierByActionCode(item.modifierItems, ActionCodes.ADD)
    : !isPredefinedModifier(item);

/** Whether this is "No onions" for a dish that comes without onions anyway, and so has no such choice. */
export function isNeedlessRemoval(productId: string, dish: MenuProduct | undefined, products: MenuProducts): boolean {
  if (!dish || !isRemovalModifier(productId, products)) return false;
  const items = createAllItemsCollection(dish.modifiers);
  const onions = items.filter((item) => levelsIn(products).get(productId)?.ingredientIds.has(item.modifierProductId));
  return !removalIdsOf(items).includes(productId) && onions.every(hasToBeAdded);
}

/**
 * Nobix sells a product only while all of its sizes or intensities are in stock. "No onions" needs no others: were it dropped
 * because extra onions have run out, the customer would get the regular ones.
 */
export function isAvailableWithRelated(productId: string, products: MenuProducts): boolean {
  const { relatedProducts = [] } = products[productId] ?? {};
  const isInStock = (id: string) => isProductAvailable(id, products);
  return isInStock(productId) && (relatedProducts.every(isInStock) || isRemovalModifier(productId, products));
}

/** An item that comes in intensities is judged by those, and any other item by itself. */
export const isAllRelatedProductsAvailable = (item: FilledModifierItem, products: MenuProducts): boolean =>
  (item.modifierItems?.length ? item.modifierItems : [item]).every(({ modifierProductId }) =>
    isAvailableWithRelated(modifierProductId, products),
  );

/** A modifier that has left the menu does not count, but one that was taken off does. */
export const hasUnavailableModifiers = (selection: readonly SelectedModifierGroup[], products: MenuProducts): boolean =>
  getFlatModifiers(selection).some(({ productId }) => products[productId] && !products[productId].isAvailable);
