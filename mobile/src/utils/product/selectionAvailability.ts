import type {
  AnyModifierGroup,
  ChildLine,
  FilledModifierItem,
  MenuProducts,
  SelectedModifierGroup,
} from '@corvane/core';
import { getFlatModifiers } from '../bag/lineContents';
import { isProductAvailable } from './availability';

/** Nobix serves a product only while all of its sizes or intensities can be served. */
export const isAvailableWithRelated = (productId: string, products: MenuProducts): boolean =>
  [productId, ...(products[productId]?.relatedProducts ?? [])].every((id) => isProductAvailable(id, products));

/** An item that comes in intensities is judged by those, and any other item by itself. */
export const isAllRelatedProductsAvailable = (item: FilledModifierItem, products: MenuProducts): boolean =>
  (item.modifierItems?.length ? item.modifierItems : [item]).every(({ modifierProductId }) =>
    isAvailableWithRelated(modifierProductId, products),
  );

export const isAllChildProductsAvailable = (children: readonly ChildLine[], products: MenuProducts): boolean =>
  children.every(({ productId }) => isAvailableWithRelated(productId, products));

export const isSelectedChildModifiersAvailable = (child: ChildLine, products: MenuProducts): boolean =>
  getFlatModifiers(child.modifierGroups).every(
    ({ productId, quantity }) => quantity <= 0 || isProductAvailable(productId, products),
  );

/** A modifier that has left the menu does not count. */
export const hasUnavailableModifiers = (selection: readonly SelectedModifierGroup[], products: MenuProducts): boolean =>
  getFlatModifiers(selection).some(({ productId }) => products[productId] && !products[productId].isAvailable);

/** The ids of the items that a product cannot do without, with every intensity of those. */
const filterModifierItemsWithMinAndDefaultQty = (
  items: readonly FilledModifierItem[] = [],
  takesAll = false,
): string[] =>
  items
    .filter(({ minQuantity = 0, defaultQuantity = 0 }) => takesAll || (minQuantity > 0 && defaultQuantity > 0))
    .flatMap(({ modifierItems, modifierProductId }) =>
      modifierItems?.length ? filterModifierItemsWithMinAndDefaultQty(modifierItems, true) : modifierProductId,
    );

export const hasMainIngredientModifiersAvailable = (
  groups: readonly AnyModifierGroup[] | undefined,
  products: MenuProducts,
): boolean =>
  (groups ?? [])
    .flatMap(({ modifierItems }) => filterModifierItemsWithMinAndDefaultQty(modifierItems))
    .every((id) => !id || isProductAvailable(id, products));

/** Entries of quantity 0 stay: they record that a default was taken off. */
export const getAvailableSelectedModifiers = (selection: readonly SelectedModifierGroup[], products: MenuProducts) =>
  selection.map((group) => ({
    ...group,
    modifiers: (group.modifiers ?? []).filter(({ productId }) => isAvailableWithRelated(productId, products)),
  }));
