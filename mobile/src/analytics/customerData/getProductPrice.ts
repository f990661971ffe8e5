import { roundPriceToString, type SelectedModifierGroup } from '@corvane/core';

type Line = { price: number; modifierGroups?: SelectedModifierGroup[]; childItems?: Line[] };

export function getProductWithModifiersPrice({ price, modifierGroups = [] }: Line, start = 0): number {
  const modifiers = modifierGroups.flatMap((group) => group.modifiers ?? []);
  const sum = modifiers.reduce((total, modifier) => total + (modifier.price ?? 0) * modifier.quantity, start + price);
  return Number(roundPriceToString(sum));
}

/** Of one unit. A line priced 0, such as a combo, costs what its child lines cost. */
export function getProductPrice(line: Line): number {
  if (line.price !== 0 || !line.childItems?.length) return getProductWithModifiersPrice(line);
  return Number(roundPriceToString(line.childItems.reduce((total, child) => total + getProductPrice(child), 0)));
}
