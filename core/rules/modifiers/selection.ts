/*
 * Builds the modifiers a product starts with from the menu's defaults, and refits an earlier
 * selection to what is offered now. upgradeModifiers walks the current groups, so saved groups
 * that are gone drop out. A group with no saved counterpart gets its defaults, and a saved one
 * goes through fitToGroup. The inputs are not mutated.
 */
import type { SelectedModifier, SelectedModifierGroup } from '../../domain/records/bagLine';
import { sumOf } from '../values/lists';
import { isChosenByDefault } from './collections';
import { type AnyModifierGroup, type FilledModifierItem, priceOfItem } from './fillModifiers';

export const collectDefaultProductModifiers = (items: readonly FilledModifierItem[] = []): SelectedModifier[] =>
  items.filter(isChosenByDefault).map(({ modifierProductId, defaultPrice, defaultQuantity = 0 }) => ({
    productId: modifierProductId,
    price: defaultPrice,
    quantity: defaultQuantity,
  }));

/** What the customer gets when they change nothing. */
export function collectProductSelectedModifiers(groups: readonly AnyModifierGroup[] = []): SelectedModifierGroup[] {
  return groups
    .map((group) => ({
      productId: group.productGroupId,
      modifiers: collectDefaultProductModifiers(group.modifierItems),
    }))
    .filter(({ modifiers }) => modifiers.length > 0);
}

/** Whether the group's defaults fall short of its minimum. Nothing can be chosen where the menu lists nothing. */
export const needsAChoice = (group: AnyModifierGroup): boolean =>
  !!group.modifierItems?.length &&
  (group.minQuantity ?? 0) > sumOf(group.modifierItems, (item) => item.defaultQuantity);

function fitToGroup(saved: readonly SelectedModifier[], group: AnyModifierGroup): SelectedModifier[] {
  const items = group.modifierItems ?? [];
  // Includes the items nested one level down, so saved choices among them are kept, too.
  const offered = [...items, ...items.flatMap((item) => item.modifierItems ?? [])];

  const modifiers = saved.flatMap((modifier): SelectedModifier | [] => {
    const item = offered.find(({ modifierProductId }) => modifierProductId === modifier.productId);
    if (!item) return [];
    const { minQuantity = 0, maxQuantity = Infinity, defaultQuantity = 0 } = item;
    const isAllowed = minQuantity <= modifier.quantity && modifier.quantity <= maxQuantity;
    const price = priceOfItem(item) ?? modifier.price;
    // A quantity out of range falls back to the default, not to the nearest limit: with a range of
    // 0 to 2 and a default of 1, a saved 5 becomes 1.
    return { ...modifier, price, quantity: isAllowed ? modifier.quantity : defaultQuantity };
  });

  for (const byDefault of collectDefaultProductModifiers(items)) {
    const isMissing = !modifiers.some(({ productId }) => productId === byDefault.productId);
    // Recomputed for each default, because every push uses up room. With a maximum of 3 and 2
    // saved, the first missing default of 1 fits, but a second one finds no room.
    const room = (group.maxQuantity ?? Infinity) - sumOf(modifiers, ({ quantity }) => quantity);
    if (isMissing && byDefault.quantity <= room) modifiers.push(byDefault);
  }
  return modifiers;
}

/** Carries a saved selection over to what the product offers now, at its present prices. */
export function upgradeModifiers(
  selection: readonly SelectedModifierGroup[] = [],
  groups: readonly AnyModifierGroup[] = [],
): SelectedModifierGroup[] {
  return groups.flatMap((group) => {
    const saved = selection.find(({ productId }) => productId === group.productGroupId);
    if (!saved) return collectProductSelectedModifiers([group]);
    // Unlike a group built from defaults, a saved group stays even if no modifier is left in it.
    return { ...saved, modifiers: fitToGroup(saved.modifiers ?? [], group) };
  });
}
