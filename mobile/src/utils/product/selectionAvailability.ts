import {
  createAllItemsCollection,
  type FilledModifierItem,
  type MenuProducts,
  type SelectedModifierGroup,
} from '@corvane/core';
import { lruMemoize } from '@reduxjs/toolkit';
import { getFlatModifiers } from '../bag/lineContents';
import { isProductAvailable } from './availability';
import { refusalIdsOf } from './modifierItems';

const refusalsIn = lruMemoize(
  (products: MenuProducts) =>
    new Set(Object.values(products).flatMap((product) => refusalIdsOf(createAllItemsCollection(product?.modifiers)))),
);

/** Whether this is "No onions" or the like. */
export const isRefusal = (productId: string, products: MenuProducts): boolean => refusalsIn(products).has(productId);

/**
 * Nobix sells a product only while all of its sizes or intensities are in stock. "No onions" needs no others: were it dropped
 * because extra onions have run out, the customer would get the regular ones.
 */
export function isAvailableWithRelated(productId: string, products: MenuProducts): boolean {
  const { relatedProducts = [] } = products[productId] ?? {};
  const isInStock = (id: string) => isProductAvailable(id, products);
  return isInStock(productId) && (relatedProducts.every(isInStock) || isRefusal(productId, products));
}

/** An item that comes in intensities is judged by those, and any other item by itself. */
export const isAllRelatedProductsAvailable = (item: FilledModifierItem, products: MenuProducts): boolean =>
  (item.modifierItems?.length ? item.modifierItems : [item]).every(({ modifierProductId }) =>
    isAvailableWithRelated(modifierProductId, products),
  );

/** A modifier that has left the menu does not count, but one that was taken off does. */
export const hasUnavailableModifiers = (selection: readonly SelectedModifierGroup[], products: MenuProducts): boolean =>
  getFlatModifiers(selection).some(({ productId }) => products[productId] && !products[productId].isAvailable);
