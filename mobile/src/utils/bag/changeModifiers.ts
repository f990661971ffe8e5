import type { ChildLine, MenuProducts, SelectedModifier, SelectedModifierGroup } from '@corvane/core';
import { preselectedModifiers } from '../product/modifierItems';

/** `carrier` is the line, or the combo's child, on which the modifier was chosen. */
type ModifierChange = (modifier: SelectedModifier, carrier: ChildLine) => SelectedModifier;

/** Makes a function that copies a line with every modifier changed, at any depth and on every child. */
export function updateBagItemModifiersWith(change: ModifierChange = (modifier) => modifier) {
  const changeGroups = (groups: SelectedModifierGroup[], carrier: ChildLine): SelectedModifierGroup[] =>
    groups.map((group) => ({
      ...group,
      modifiers: group.modifiers?.map((modifier) => {
        const changed = change(modifier, carrier);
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

/** What a product comes with is part of its price. */
export function setZeroPriceToDefaultModifiers<Line extends ChildLine>(
  lines: readonly Line[] = [],
  products?: MenuProducts,
): Line[] {
  const isDefault = (modifierId: string, carrierId: string) =>
    preselectedModifiers(products?.[carrierId]?.modifiers).some((item) => item.modifierProductId === modifierId);
  return lines.map(
    updateBagItemModifiersWith((modifier, carrier) =>
      isDefault(modifier.productId, carrier.productId) ? { ...modifier, price: 0 } : modifier,
    ),
  );
}
