import { roundPriceToString, type SelectedModifierGroup } from '@corvane/core';

type Line = { price: number; saving?: number; modifierGroups?: SelectedModifierGroup[]; childItems?: Line[] };

export function getProductWithModifiersPrice({ price, modifierGroups = [] }: Line, start = 0): number {
  const modifiers = modifierGroups.flatMap((group) => group.modifiers ?? []);
  const sum = modifiers.reduce((total, modifier) => total + (modifier.price ?? 0) * modifier.quantity, start + price);
  return Number(roundPriceToString(sum));
}

/** Of one unit, less its discount. A line priced 0, such as a combo, costs what its child lines cost. */
export function getProductPrice(line: Line): number {
  const { price, saving = 0, childItems } = line;
  if (price !== 0 || !childItems?.length) return getProductWithModifiersPrice(line, -saving);
  return Number(roundPriceToString(childItems.reduce((total, child) => total + getProductPrice(child), -saving)));
}
