import {
  ActionCodes,
  createAllItemsCollection,
  type FilledModifierItem,
  type MenuProducts,
  type SelectedModifierGroup,
} from '@corvane/core';
import { lruMemoize } from '@reduxjs/toolkit';
import { getFlatModifiers } from '../bag/lineContents';
import { isProductAvailable } from './availability';
import { getIntensityModifierByActionCode } from './modifierItems';

/** The ids of "No onions" and the like. */
const refusalsIn = lruMemoize((products: MenuProducts) => {
  const items = Object.values(products).flatMap((product) => createAllItemsCollection(product?.modifiers));
  const refusals = items.map((item) => getIntensityModifierByActionCode(item.modifierItems, ActionCodes.NO));
  return new Set(refusals.map((refusal) => refusal?.modifierProductId));
});

/**
 * Nobix sells a product only while all of its sizes or intensities are in stock. "No onions" needs no others: were it dropped
 * because extra onions have run out, the customer would get the regular ones.
 */
export function isAvailableWithRelated(productId: string, products: MenuProducts): boolean {
  const { relatedProducts = [] } = products[productId] ?? {};
  const isInStock = (id: string) => isProductAvailable(id, products);
  return isInStock(productId) && (relatedProducts.every(isInStock) || refusalsIn(products).has(productId));
}

/** An item that comes in intensities is judged by those, and any other item by itself. */
export const isAllRelatedProductsAvailable = (item: FilledModifierItem, products: MenuProducts): boolean =>
  (item.modifierItems?.length ? item.modifierItems : [item]).every(({ modifierProductId }) =>
    isAvailableWithRelated(modifierProductId, products),
  );

/** A modifier that has left the menu does not count. */
export const hasUnavailableModifiers = (selection: readonly SelectedModifierGroup[], products: MenuProducts): boolean =>
  getFlatModifiers(selection).some(({ productId }) => products[productId] && !products[productId].isAvailable);
