import { type MenuProducts, roundPriceToString, type SelectedModifierGroup } from '@corvane/core';
import { costOfChoices, priceChoices } from '../../utils/product/choicePrices';

type Line = {
  productId?: string;
  price: number;
  saving?: number;
  modifierGroups?: SelectedModifierGroup[];
  childItems?: Line[];
};

/** Rounds a price to cents. Returns 0 for `NaN`, because a line of a past order may have no price. */
const roundPrice = (price: number) => Number(roundPriceToString(price));

/**
 * Returns the price of a product with its modifiers. `start` is added to the price, such as a discount as a negative
 * number. `menu` says which modifiers are free. Without `menu`, all of them are charged.
 */
export function getProductWithModifiersPrice(
  { productId = '', price, modifierGroups }: Line,
  start = 0,
  menu?: MenuProducts,
): number {
  const choices = priceChoices(menu?.[productId]?.modifiers, modifierGroups);
  return roundPrice(start + price + costOfChoices(choices, menu));
}

/**
 * Returns the price of one unit, minus its discount. For a combo, the prices of its items are added to its own price,
 * which may be 0.
 */
export const getProductPrice = ({ saving = 0, childItems = [], ...line }: Line, menu?: MenuProducts): number =>
  childItems.reduce(
    (total, child) => roundPrice(total + getProductPrice(child, menu)),
    getProductWithModifiersPrice(line, -saving, menu),
  );
