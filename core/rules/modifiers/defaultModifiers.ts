import type { SelectedModifier, SelectedModifierGroup } from '../../domain/records/bagLine';
import { sumOf } from '../values/lists';
import { isChosenByDefault } from './collections';
import type { AnyModifierGroup, FilledModifierItem } from './fillModifiers';

/**
 * Returns the items that are selected by default, in the same form as the customer's choices (`SelectedModifier`). For
 * whole modifier groups, use `collectProductSelectedModifiers`.
 */
export const collectDefaultProductModifiers = (items: readonly FilledModifierItem[] = []): SelectedModifier[] =>
  items.filter(isChosenByDefault).map(({ modifierProductId, defaultPrice, defaultQuantity = 0 }) => ({
    productId: modifierProductId,
    price: defaultPrice,
    quantity: defaultQuantity,
  }));

/** Returns the modifiers that the menu, not the customer, has selected: the defaults of each modifier group. */
export function collectProductSelectedModifiers(groups: readonly AnyModifierGroup[] = []): SelectedModifierGroup[] {
  return groups
    .map((group) => ({
      productId: group.productGroupId,
      modifiers: collectDefaultProductModifiers(group.modifierItems),
    }))
    .filter(({ modifiers }) => modifiers.length > 0);
}

/**
 * True if the group's defaults don't reach its minimum quantity, so that the customer must choose something. False for
 * an empty group.
 */
export const needsAChoice = (group: AnyModifierGroup): boolean =>
  !!group.modifierItems?.length &&
  (group.minQuantity ?? 0) > sumOf(group.modifierItems, (item) => item.defaultQuantity);
