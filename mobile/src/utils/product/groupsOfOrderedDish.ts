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
import { actionCodeOf } from './selectionAvailability';

type Ordered = { productId: string; modifierGroups?: readonly SelectedModifierGroup[] };

/** The modifier items of all dishes in the menu, by the id of their modifier group. */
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

/** The dish no longer offers the modifiers in `selection`, but other dishes may. */
function groupsOfOtherDishes(selection: readonly SelectedModifierGroup[], products: MenuProducts): ModifierGroup[] {
  return selection.map(({ productId: productGroupId, modifiers = [] }) => {
    const offered = offeredIn(products).get(productGroupId) ?? [];
    // If a group offers only defaults, assume that its former modifiers were defaults, too.
    const offersOnlyDefaults =
      offered.length > 0 && offered.every((item) => item.defaultQuantity && !item.modifierItems?.length);
    const itemFor = ({ productId, quantity }: SelectedModifier): ModifierItem | undefined => {
      const items = offered.filter((other) =>
        [other, ...(other.modifierItems ?? [])].some(({ modifierProductId }) => modifierProductId === productId),
      );
      const [item] = items;
      const isExtra = items.length > 0 && !items.some((other) => other.defaultQuantity || other.modifierItems?.length);
      const isAmount = !!actionCodeOf(productId, products);
      // A deselected extra or amount ("Extra cheese") can have quantity 0, too.
      const isRemovedDefault = quantity === 0 && !isExtra && !isAmount;
      const isDefault = isRemovedDefault || (quantity !== 0 && !item && offersOnlyDefaults);
      if (!isDefault) return item;
      // A default modifier that has left the menu has no name, so leave it out.
      return products[productId] && { modifierProductId: productId, defaultQuantity: 1 };
    };
    return { productGroupId, modifierItems: [...new Set(modifiers.flatMap((chosen) => itemFor(chosen) ?? []))] };
  });
}

/** For lists of what was ordered. If the dish no longer offers a modifier, other dishes may have its data. */
export function groupsOfOrderedDish(
  { productId, modifierGroups = [] }: Ordered,
  products: MenuProducts = {},
): FilledModifierGroup[] {
  const dish = products[productId];
  const own = dish?.modifiers ?? [];
  const usual = preselectedModifiers(own).flatMap((item) => [item, ...(item.modifierItems ?? [])]);
  // The ordered modifiers that this dish no longer offers.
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
