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

/** Collects the modifier items of all dishes in the menu, by the id of their modifier group. */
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
    // True for a recipe, in which every item comes with the dish. A group with intensities doesn't count as a recipe,
    // because the ordered intensity may differ from the default, and must be listed then.
    const isRecipe = offered.length > 0 && offered.every((item) => item.defaultQuantity && !item.modifierItems?.length);
    const itemFor = ({ productId, quantity }: SelectedModifier): ModifierItem | undefined => {
      const item = offered.find((other) =>
        [other, ...(other.modifierItems ?? [])].some(({ modifierProductId }) => modifierProductId === productId),
      );
      // A modifier with quantity 0 was removed, so it is a default of the dish. It is left out as long as the menu has
      // no product for it, because then its name is unknown.
      const isUsual = quantity === 0 || (!item && isRecipe);
      return isUsual ? products[productId] && { modifierProductId: productId, defaultQuantity: 1 } : item;
    };
    return { productGroupId, modifierItems: [...new Set(modifiers.flatMap((chosen) => itemFor(chosen) ?? []))] };
  });
}

/**
 * Returns the modifier groups of an ordered dish. If the menu doesn't contain the dish or some of its modifiers, the
 * same groups of other dishes are used. They tell which modifiers were added, and which ones come with such a dish.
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
