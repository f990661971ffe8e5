import { type MenuProducts, roundPriceToString, type SelectedModifierGroup } from '@corvane/core';
import { costOfChoices, getPricedChoices } from '../../utils/product/choicePrices';

type Line = {
  productId?: string;
  price: number;
  saving?: number;
  modifierGroups?: SelectedModifierGroup[];
  childItems?: Line[];
};

/**
 * Rounds a price to cents, and turns `NaN` into 0. The price can be `NaN`, because a past order's line may have no
 * price.
 */
const roundPrice = (price: number) => Number(roundPriceToString(price));

/** Returns the price of one unit with its modifiers, but without the items of a combo. */
export function getProductWithModifiersPrice(
  { productId = '', price, modifierGroups }: Line,
  /** An amount that is added to the price. For a discount, it is negative. */
  start = 0,
  /** The menu tells which modifiers are free. Without the menu, the result includes the prices of all modifiers. */
  menu?: MenuProducts,
): number {
  const choices = getPricedChoices(menu?.[productId]?.modifiers, modifierGroups);
  return roundPrice(start + price + costOfChoices(choices, menu));
}

/**
 * Returns the price of one unit, minus its discount. The prices of a combo's items are added to the combo's own price.
 */
export const getProductPrice = ({ saving = 0, childItems = [], ...line }: Line, menu?: MenuProducts): number =>
  childItems.reduce(
    (total, child) => roundPrice(total + getProductPrice(child, menu)),
    getProductWithModifiersPrice(line, -saving, menu),
  );
