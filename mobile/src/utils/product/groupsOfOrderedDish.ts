import type {
  FilledModifierGroup,
  MenuProducts,
  ModifierGroup,
  ModifierItem,
  SelectedModifier,
  SelectedModifierGroup,
} from '@corvane/core';
import { lruMemoize } from '@reduxjs/toolkit';
import { groupByKey } from './grouping';
import { fillModifiersWithModifiers } from './modifierGroups';
import { hasModifierInBase, modifierOnDish, preselectedModifiers } from './modifierItems';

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

function groupsOfOtherDishes(selection: readonly SelectedModifierGroup[], products: MenuProducts): ModifierGroup[] {
  return selection.map(({ productId: productGroupId, modifiers = [] }) => {
    const offered = offeredIn(products).get(productGroupId) ?? [];
    // Of a choice of levels, another one than the usual has to be named.
    const isRecipe = offered.length > 0 && offered.every((item) => item.defaultQuantity && !item.modifierItems?.length);
    const itemFor = ({ productId, quantity }: SelectedModifier): ModifierItem | undefined => {
      const item = offered.find((other) =>
        [other, ...(other.modifierItems ?? [])].some(({ modifierProductId }) => modifierProductId === productId),
      );
      // Only what comes with a dish is ever taken off. Until the menu has loaded, it has no name.
      const isUsual = quantity === 0 || (!item && isRecipe);
      return isUsual ? products[productId] && { modifierProductId: productId, defaultQuantity: 1 } : item;
    };
    return { productGroupId, modifierItems: [...new Set(modifiers.flatMap((chosen) => itemFor(chosen) ?? []))] };
  });
}

/**
 * The groups of an ordered dish. What the menu lacks of it, or the whole dish, those of others tell: what of the order was added and what
 * comes with such a dish.
 */
export function groupsOfOrderedDish(
  { productId, modifierGroups = [] }: Ordered,
  products: MenuProducts = {},
): FilledModifierGroup[] {
  const dish = products[productId];
  const own = dish?.modifiers ?? [];
  const usual = preselectedModifiers(own).flatMap((item) => [item, ...(item.modifierItems ?? [])]);
  const lacking = modifierGroups.map((group) => ({
    ...group,
    modifiers: group.modifiers?.filter(
      ({ productId: id }) => !hasModifierInBase(usual, id) && !modifierOnDish(dish, group.productId, id),
    ),
  }));
  const others = groupsOfOtherDishes(lacking, products);
  const modifiers = groupByKey([...own, ...others], ({ productGroupId }) => productGroupId).map((groups) => ({
    ...groups[0],
    modifierItems: groups.flatMap(({ modifierItems = [] }) => modifierItems),
  }));
  return fillModifiersWithModifiers({ modifiers }, products);
}
