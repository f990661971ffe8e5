import { type MenuProducts, roundPriceToString, type SelectedModifierGroup } from '@corvane/core';
import { costOf, priceChoices } from '../../utils/product/choicePrices';

type Line = {
  productId?: string;
  price: number;
  saving?: number;
  modifierGroups?: SelectedModifierGroup[];
  childItems?: Line[];
};

/** A past order's line may lack its price, and is then reported as free. */
const roundPrice = (price: number) => Number(roundPriceToString(price));

/** The menu says which modifiers are free. Without it, all are charged. */
export function getProductWithModifiersPrice(
  { productId = '', price, modifierGroups }: Line,
  start = 0,
  menu?: MenuProducts,
): number {
  const choices = priceChoices(menu?.[productId]?.modifiers, modifierGroups);
  return roundPrice(start + price + costOf(choices, menu));
}

/** Of one unit, less its discount. A combo costs what its child lines add to its own price, which may be 0. */
export const getProductPrice = ({ saving = 0, childItems = [], ...line }: Line, menu?: MenuProducts): number =>
  childItems.reduce(
    (total, child) => roundPrice(total + getProductPrice(child, menu)),
    getProductWithModifiersPrice(line, -saving, menu),
  );
