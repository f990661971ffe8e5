import {
  type FilledModifierGroup,
  isPredefinedModifier,
  type MenuProducts,
  type ModifierGroup,
  type ModifierItem,
  type SelectedModifier,
  type SelectedModifierGroup,
} from '@corvane/core';
import { lruMemoize } from '@reduxjs/toolkit';
import { groupByKey } from './grouping';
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

function groupsOfOtherDishes(selection: readonly SelectedModifierGroup[], products: MenuProducts): ModifierGroup[] {
  return selection.map(({ productId: productGroupId, modifiers = [] }) => {
    const offered = offeredIn(products).get(productGroupId) ?? [];
    const itemFor = ({ productId, quantity }: SelectedModifier): ModifierItem | undefined =>
      // Only what comes with a dish is ever taken off.
      quantity === 0
        ? { modifierProductId: productId, defaultQuantity: 1 }
        : offered.find((item) =>
            [item, ...(item.modifierItems ?? [])].some((each) => each.modifierProductId === productId),
          );
    return { productGroupId, modifierItems: [...new Set(modifiers.flatMap((chosen) => itemFor(chosen) ?? []))] };
  });
}

/**
 * The groups of an ordered dish. What the menu lacks of it, or the whole dish, those of others tell: what of the order was added and what
 * comes with such a dish.
 */
export function groupsOfOrdered(
  { productId, modifierGroups = [] }: Ordered,
  products: MenuProducts = {},
): FilledModifierGroup[] {
  const dish = products[productId];
  const own = dish?.modifiers ?? [];
  // The menu may have moved what comes with the dish to another group.
  const usualIds = own
    .flatMap(({ modifierItems = [] }) => modifierItems.filter(isPredefinedModifier))
    .map((item) => item.modifierProductId);
  const lacking = modifierGroups.map((group) => ({
    ...group,
    modifiers: group.modifiers?.filter(
      ({ productId: id }) => !usualIds.includes(id) && !modifierOnDish(dish, group.productId, id),
    ),
  }));
  const others = groupsOfOtherDishes(lacking, products);
  const modifiers = groupByKey([...own, ...others], ({ productGroupId }) => productGroupId).map((groups) => ({
    ...groups[0],
    modifierItems: groups.flatMap(({ modifierItems = [] }) => modifierItems),
  }));
  return fillModifiersWithModifiers({ modifiers }, products);
}
