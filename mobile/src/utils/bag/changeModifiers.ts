import type { ChildLine, MenuProducts, SelectedModifier, SelectedModifierGroup } from '@corvane/core';
import { preselectedModifiers } from '../product/modifierItems';

/** `carrier` is the line or combo item that contains the modifier, and `groupId` the modifier's group. */
type ModifierChange = (modifier: SelectedModifier, carrier: ChildLine, groupId: string) => SelectedModifier;

/** The returned function copies a line and changes all of its modifiers, even nested ones. */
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

/** A default modifier costs nothing extra, because the product's price includes it. */
export function setZeroPriceToDefaultModifiers<Line extends ChildLine>(
  lines: readonly Line[] = [],
  products?: MenuProducts,
): Line[] {
  function isDefault(modifierId: string, carrierId: string, groupId: string) {
    const groups = products?.[carrierId]?.modifiers ?? [];
    // Other groups may charge for the same modifier, so only check them if the modifier's own group is missing.
    const group = groups.find(({ productGroupId }) => productGroupId === groupId);
    return preselectedModifiers(group ? [group] : groups).some((item) => item.modifierProductId === modifierId);
  }
  return lines.map(
    updateBagItemModifiersWith((modifier, carrier, groupId) =>
      isDefault(modifier.productId, carrier.productId, groupId) ? { ...modifier, price: 0 } : modifier,
    ),
  );
}
