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

/**
 * Returns a `Map` of all intensities, such as "Extra onions", with their product ids as keys. `ingredientIds` are the
 * ingredients that have this intensity.
 */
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

/** Returns the action code of an intensity, or `undefined` for any other product. */
export const actionCodeOf = (productId: string, products: MenuProducts) =>
  levelsIn(products).get(productId)?.actionCode;

/** True for a choice such as "No onions". */
export const isRemovalModifier = (productId: string, products: MenuProducts): boolean =>
  actionCodeOf(productId, products) === ActionCodes.NO;

/**
 * Returns a function that checks whether a product id stands for a choice such as "No onions". Pass it to functions
 * that don't have the menu.
 */
export const createRemovalTest =
  (products: MenuProducts = {}): RemovalModifierTest =>
  (productId) =>
    isRemovalModifier(productId, products);

const hasToBeAdded = (item: ModifierItem) =>
  item.modifierItems?.length
    ? !!getIntensityModifierByActionCode(item.modifierItems, ActionCodes.ADD)
    : !isPredefinedModifier(item);

/** True for a choice such as "No onions" if the dish comes without onions anyway, and so doesn't offer the choice. */
export function isNeedlessRemoval(productId: string, dish: MenuProduct | undefined, products: MenuProducts): boolean {
  if (!dish || !isRemovalModifier(productId, products)) return false;
  const items = createAllItemsCollection(dish.modifiers);
  const onions = items.filter((item) => levelsIn(products).get(productId)?.ingredientIds.has(item.modifierProductId));
  return !removalIdsOf(items).includes(productId) && onions.every(hasToBeAdded);
}

/**
 * True if the product and all of its sizes or intensities are available, as Nobix requires. A choice such as "No
 * onions" only has to be available itself. Otherwise, the app would remove the choice when "Extra onions" has run out,
 * and the customer would get regular onions.
 */
export function isAvailableWithRelated(productId: string, products: MenuProducts): boolean {
  const { relatedProducts = [] } = products[productId] ?? {};
  const isInStock = (id: string) => isProductAvailable(id, products);
  return isInStock(productId) && (relatedProducts.every(isInStock) || isRemovalModifier(productId, products));
}

/**
 * True if all intensities of an item, such as "Easy onions" and "Extra onions", are available. The menu calls them
 * related products. An item without intensities must be available itself.
 */
export const isAllRelatedProductsAvailable = (item: FilledModifierItem, products: MenuProducts): boolean =>
  (item.modifierItems?.length ? item.modifierItems : [item]).every(({ modifierProductId }) =>
    isAvailableWithRelated(modifierProductId, products),
  );

/**
 * True if a modifier of the selection is unavailable, even if its quantity is 0. Modifiers that have left the menu
 * don't count.
 */
export const hasUnavailableModifiers = (selection: readonly SelectedModifierGroup[], products: MenuProducts): boolean =>
  getFlatModifiers(selection).some(({ productId }) => products[productId] && !products[productId].isAvailable);
