import { ActionCodes, type GroupLimits, type MenuProducts, type SelectedModifierGroup } from '@corvane/core';
import { isProductAvailable } from './availability';
import { changeModifier } from './changeSelection';
import { quantityOf } from './groupPress';
import { isRemovalModifier } from './selectionAvailability';

// These functions keep entries with quantity 0, because they record that a modifier was removed.

type Selection = SelectedModifierGroup[];

/** Keeps required modifiers, because the dish can't be made without them. */
export const withoutOptionalSoldOut = (dishId: string, selection: Selection, products: MenuProducts): Selection =>
  selection.map((chosen) => {
    const group = products[dishId]?.modifiers?.find(({ productGroupId }) => productGroupId === chosen.productId);
    const modifiers = chosen.modifiers?.flatMap((modifier) => {
      const item = group?.modifierItems?.find(({ modifierProductId }) => modifierProductId === modifier.productId);
      const stays = !item || !!item.minQuantity || modifier.quantity === 0;
      if (stays || isProductAvailable(modifier.productId, products)) {
        const { productId, modifierGroups } = modifier;
        if (!modifierGroups) return modifier;
        // Keep this modifier, but remove its sold-out optional choices, such as a side dish's sauce.
        return { ...modifier, modifierGroups: withoutOptionalSoldOut(productId, modifierGroups, products) };
      }
      const isOptionalDefault = item.defaultQuantity && !group?.minQuantity;
      // Without an entry with quantity 0, a change of the dish's size could add the default topping again.
      return isOptionalDefault ? { ...modifier, quantity: 0 } : [];
    });
    return { ...chosen, modifiers };
  });

export const soldOutItems = (selection: Selection, groups: readonly GroupLimits[]) =>
  groups.flatMap((group) =>
    (group.modifierItems ?? [])
      .flatMap((item) => [item, ...(item.modifierItems ?? [])])
      // Without the choice "No onions", the dish would contain onions.
      .filter(({ actionCodes }) => actionCodes?.[0] !== ActionCodes.NO)
      .filter((item) => !item.isAvailable && quantityOf(selection, group, item) > 0)
      .map((item) => ({ ...item, groupId: group.productGroupId })),
  );

export const withSoldOutAtZero = (selection: Selection, groups: readonly GroupLimits[]): Selection =>
  soldOutItems(selection, groups).reduce(
    (kept, { groupId, modifierProductId }) => changeModifier(kept, groupId, modifierProductId, { quantity: 0 }),
    selection,
  );

/** Removes sold-out modifiers, even required ones. Keeps removals, such as "No onions". */
export const getAvailableSelectedModifiers = (selection: readonly SelectedModifierGroup[], products: MenuProducts) =>
  selection.map((group) => ({
    ...group,
    modifiers: (group.modifiers ?? []).filter(
      ({ productId, quantity }) =>
        quantity === 0 || isProductAvailable(productId, products) || isRemovalModifier(productId, products),
    ),
  }));
