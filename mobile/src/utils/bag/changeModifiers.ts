import type { ChildLine, MenuProducts, SelectedModifier, SelectedModifierGroup } from '@corvane/core';
import { preselectedModifiers } from '../product/modifierItems';

/**
 * A function that receives a modifier and returns its new version. `carrier` is the line or the combo's item that
 * contains the modifier, and `groupId` is the id of the modifier's group.
 */
type ModifierChange = (modifier: SelectedModifier, carrier: ChildLine, groupId: string) => SelectedModifier;

/** Returns a function that copies a line and applies `change` to all of its modifiers, including nested ones. */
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

/**
 * Returns copies of the lines, with the price 0 for default modifiers. The product's price already includes these
 * modifiers.
 */
export function setZeroPriceToDefaultModifiers<Line extends ChildLine>(
  lines: readonly Line[] = [],
  products?: MenuProducts,
): Line[] {
  function isDefault(modifierId: string, carrierId: string, groupId: string) {
    const groups = products?.[carrierId]?.modifiers ?? [];
    // Check only the modifier's own group, because other groups may charge for the same modifier. If this group is
    // missing, check all groups.
    const group = groups.find(({ productGroupId }) => productGroupId === groupId);
    return preselectedModifiers(group ? [group] : groups).some((item) => item.modifierProductId === modifierId);
  }
  return lines.map(
    updateBagItemModifiersWith((modifier, carrier, groupId) =>
      isDefault(modifier.productId, carrier.productId, groupId) ? { ...modifier, price: 0 } : modifier,
    ),
  );
}
