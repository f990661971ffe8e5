import type { FilledModifierItem, MenuProducts, SelectedModifierGroup } from '@corvane/core';
import { getFlatModifiers } from '../bag/lineContents';
import { isProductAvailable } from './availability';

/** Nobix sells a product only while all of its sizes or intensities are in stock. */
export const isAvailableWithRelated = (productId: string, products: MenuProducts): boolean =>
  [productId, ...(products[productId]?.relatedProducts ?? [])].every((id) => isProductAvailable(id, products));

/** An item that comes in intensities is judged by those, and any other item by itself. */
export const isAllRelatedProductsAvailable = (item: FilledModifierItem, products: MenuProducts): boolean =>
  (item.modifierItems?.length ? item.modifierItems : [item]).every(({ modifierProductId }) =>
    isAvailableWithRelated(modifierProductId, products),
  );

/** A modifier that has left the menu does not count. */
export const hasUnavailableModifiers = (selection: readonly SelectedModifierGroup[], products: MenuProducts): boolean =>
  getFlatModifiers(selection).some(({ productId }) => products[productId] && !products[productId].isAvailable);
