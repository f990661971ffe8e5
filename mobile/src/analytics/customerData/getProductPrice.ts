import { roundPriceToString, type SelectedModifierGroup } from '@corvane/core';

type Line = { price: number; saving?: number; modifierGroups?: SelectedModifierGroup[]; childItems?: Line[] };

export function getProductWithModifiersPrice({ price, modifierGroups = [] }: Line, start = 0): number {
  const modifiers = modifierGroups.flatMap((group) => group.modifiers ?? []);
  const sum = modifiers.reduce((total, modifier) => total + (modifier.price ?? 0) * modifier.quantity, start + price);
  return Number(roundPriceToString(sum));
}

/** Of one unit, less its discount. A combo costs what its child lines add to its own price, which may be 0. */
export const getProductPrice = ({ saving = 0, childItems = [], ...line }: Line): number =>
  childItems.reduce(
    (total, child) => Number(roundPriceToString(total + getProductPrice(child))),
    getProductWithModifiersPrice(line, -saving),
  );
