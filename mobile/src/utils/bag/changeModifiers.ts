import type { ChildLine, MenuProducts, SelectedModifier, SelectedModifierGroup } from '@corvane/core';
import { preselectedModifiers } from '../product/modifierItems';

/** `carrier` is the line, or the combo's child, on which the modifier was chosen in that group. */
type ModifierChange = (modifier: SelectedModifier, carrier: ChildLine, groupId: string) => SelectedModifier;

/** Makes a function that copies a line with every modifier changed, at any depth and on every child. */
export function updateBagItemModifiersWith(change: ModifierChange = (modifier) => modifier) {
  const changeGroups = (groups: SelectedModifierGroup[], carrier: ChildLine): SelectedModifierGroup[] =>
    groups.map((group) => ({
      ...group,
      modifiers: group.modifiers?.map((modifier) => {
        const changed = change(modifier, carrier, group.productId);
        const { modifierGroups } = changed;
        return modifierGroups ? { ...changed, modifierGroups: changeGroups(modifierGroups, carrier) } : changed;
      }),
    }));

  const changeLine = <Line extends ChildLine>(line: Line): Line => ({
    ...line,
    ...(line.modifierGroups && { modifierGroups: changeGroups(line.modifierGroups, line) }),
    ...(line.childItems && { childItems: line.childItems.map(changeLine) }),
  });
  return changeLine;
}

/** What a product comes with is part of its price. Another group may offer more of the same, which is not. */
export function setZeroPriceToDefaultModifiers<Line extends ChildLine>(
  lines: readonly Line[] = [],
  products?: MenuProducts,
): Line[] {
  function isDefault(modifierId: string, carrierId: string, groupId: string) {
    const groups = products?.[carrierId]?.modifiers ?? [];
    const group = groups.find(({ productGroupId }) => productGroupId === groupId);
    return preselectedModifiers(group ? [group] : groups).some((item) => item.modifierProductId === modifierId);
  }
  return lines.map(
    updateBagItemModifiersWith((modifier, carrier, groupId) =>
      isDefault(modifier.productId, carrier.productId, groupId) ? { ...modifier, price: 0 } : modifier,
    ),
  );
}
