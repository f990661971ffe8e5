import type {
  FilledModifierGroup,
  MenuProduct,
  MenuProducts,
  ModifierGroup,
  ModifierItem,
  SelectedModifier,
  SelectedModifierGroup,
} from '@corvane/core';
import { lruMemoize } from '@reduxjs/toolkit';
import { fillModifiersWithModifiers } from './modifierGroups';
import { modifierOnDish } from './modifierItems';

type Ordered = { productId: string; modifierGroups?: readonly SelectedModifierGroup[] };

/** All that the menu's dishes offer, by the group in which they do. */
const offeredIn = lruMemoize((products: MenuProducts) => {
  const groups = new Map<string, ModifierItem[]>();
  for (const { productGroupId, modifierItems = [] } of Object.values(products).flatMap(
    (dish) => dish.modifiers ?? [],
  )) {
    const offered = groups.get(productGroupId);
    if (offered) offered.push(...modifierItems);
    else groups.set(productGroupId, [...modifierItems]);
  }
  return groups;
});

/** Something that comes with a dish. Until the menu has loaded, it has no name. */
const usualItem = ({ productId }: SelectedModifier, products: MenuProducts): ModifierItem | undefined =>
  products[productId] && { modifierProductId: productId, defaultQuantity: 1 };

/** Where the dish was ordered, more may have come with it than here. */
function groupsOfDish(dish: MenuProduct, selection: readonly SelectedModifierGroup[], products: MenuProducts) {
  const items = dish.modifiers?.flatMap(({ modifierItems = [] }) => modifierItems);
  const comesWithIt = (id: string) => items?.some((item) => item.modifierProductId === id && item.defaultQuantity);
  return dish.modifiers?.map((group) => {
    const { modifiers = [] } = selection.find(({ productId }) => productId === group.productGroupId) ?? {};
    const unknown = modifiers.filter(
      ({ productId: id, quantity }) =>
        quantity === 0 && !comesWithIt(id) && !modifierOnDish(dish, group.productGroupId, id),
    );
    const more = unknown.flatMap((modifier) => usualItem(modifier, products) ?? []);
    return { ...group, modifierItems: [...(group.modifierItems ?? []), ...more] };
  });
}

function groupsOfOtherDishes(selection: readonly SelectedModifierGroup[], products: MenuProducts): ModifierGroup[] {
  return selection.map(({ productId: productGroupId, modifiers = [] }) => {
    const offered = offeredIn(products).get(productGroupId) ?? [];
    // Of a choice of levels, another one than the usual has to be named.
    const isRecipe = offered.length > 0 && offered.every((item) => item.defaultQuantity && !item.modifierItems?.length);
    const itemFor = (modifier: SelectedModifier): ModifierItem | undefined => {
      // Only what comes with a dish is ever taken off.
      if (modifier.quantity === 0) return usualItem(modifier, products);
      const item = offered.find((item) =>
        [item, ...(item.modifierItems ?? [])].some((each) => each.modifierProductId === modifier.productId),
      );
      return item ?? (isRecipe ? usualItem(modifier, products) : undefined);
    };
    return { productGroupId, modifierItems: [...new Set(modifiers.flatMap((chosen) => itemFor(chosen) ?? []))] };
  });
}

/**
 * The groups of an ordered dish. If the menu lacks the dish, those of others tell what of the order was added and what comes with such
 * a dish.
 */
export function groupsOfOrdered(
  { productId, modifierGroups = [] }: Ordered,
  products: MenuProducts = {},
): FilledModifierGroup[] {
  const dish = products[productId];
  const modifiers = dish ? groupsOfDish(dish, modifierGroups, products) : groupsOfOtherDishes(modifierGroups, products);
  return fillModifiersWithModifiers({ modifiers }, products);
}
