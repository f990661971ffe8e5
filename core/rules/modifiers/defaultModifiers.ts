import type { SelectedModifier, SelectedModifierGroup } from '../../domain/records/bagLine';
import { sumOf } from '../values/lists';
import { isChosenByDefault } from './collections';
import type { AnyModifierGroup, FilledModifierItem } from './fillModifiers';

export const collectDefaultProductModifiers = (items: readonly FilledModifierItem[] = []): SelectedModifier[] =>
  items.filter(isChosenByDefault).map(({ modifierProductId, defaultPrice, defaultQuantity = 0 }) => ({
    productId: modifierProductId,
    price: defaultPrice,
    quantity: defaultQuantity,
  }));

/** Returns the defaults of each group, in the form of the customer's choices. */
export function collectProductSelectedModifiers(groups: readonly AnyModifierGroup[] = []): SelectedModifierGroup[] {
  return groups
    .map((group) => ({
      productId: group.productGroupId,
      modifiers: collectDefaultProductModifiers(group.modifierItems),
    }))
    .filter(({ modifiers }) => modifiers.length > 0);
}

/** True if the group's defaults don't reach its minimum. False for an empty group. */
export const needsAChoice = (group: AnyModifierGroup): boolean =>
  !!group.modifierItems?.length &&
  (group.minQuantity ?? 0) > sumOf(group.modifierItems, (item) => item.defaultQuantity);
