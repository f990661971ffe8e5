import { type MenuProducts, roundPriceToString, type SelectedModifierGroup } from '@corvane/core';
import { costOfChoices, getPricedChoices } from '../../utils/product/choicePrices';

type Line = {
  productId?: string;
  price: number;
  saving?: number;
  modifierGroups?: SelectedModifierGroup[];
  childItems?: Line[];
};

/** A past order's line may have no price. `NaN` then becomes 0. */
const roundPrice = (price: number) => Number(roundPriceToString(price));

/** For one unit, without the items of a combo. */
export function getProductWithModifiersPrice(
  { productId = '', price, modifierGroups }: Line,
  /** An amount that is added to the price. For a discount, it is negative. */
  start = 0,
  /** Tells which modifiers are free. Without the menu, all modifiers count. */
  menu?: MenuProducts,
): number {
  const choices = getPricedChoices(menu?.[productId]?.modifiers, modifierGroups);
  return roundPrice(start + price + costOfChoices(choices, menu));
}

/** For one unit, minus its discount. The items of a combo are added to the combo's own price. */
export const getProductPrice = ({ saving = 0, childItems = [], ...line }: Line, menu?: MenuProducts): number =>
  childItems.reduce(
    (total, child) => roundPrice(total + getProductPrice(child, menu)),
    getProductWithModifiersPrice(line, -saving, menu),
  );
