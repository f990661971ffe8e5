import {
  type ChildLine,
  getLowestPrice,
  type MenuProduct,
  type MenuProducts,
  modifierPrice,
  type NewBagLine,
  type PriceType,
  type SelectedModifierGroup,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { CALCULATE_DEFAULT_COMBO_CHILD_ITEMS_PRICES_SUM } from '../../config/features/menu';
import { TALLY_PRODUCTS_INCLUDE_DISCOUNT_DATA } from '../../config/features/requests';
import { getChildUpcharge } from '../product/childSlots';
import { itemsBySlot } from '../product/itemsInSlots';
import { modifierOnDish } from '../product/modifierItems';

/** Returns what the modifier costs on this dish. Other dishes may charge another price for it. */
export const modifierPriceOnDish = (
  dishId: string,
  groupId: string,
  modifierProductId: string,
  products?: MenuProducts,
) => modifierPrice(modifierOnDish(products?.[dishId], groupId, modifierProductId) ?? { modifierProductId }, products);

/**
 * Updates the prices of the chosen modifiers, because another dish or a new menu may charge another price for them.
 * `parentId` is the id of the product that has these groups. It is usually a dish, but for a nested choice, such as the
 * heat of a sauce, it is the sauce.
 */
export const updateModifiersPrices = (
  products: MenuProducts | undefined,
  groups: readonly SelectedModifierGroup[] | undefined,
  parentId: string,
): SelectedModifierGroup[] =>
  (groups ?? []).map((group) => ({
    ...group,
    modifiers: (group.modifiers ?? []).map((modifier) => {
      const price = modifierPriceOnDish(parentId, group.productId, modifier.productId, products) ?? modifier.price ?? 0;
      return withModifierPrices({ ...modifier, price }, products);
    }),
  }));

const withModifierPrices = <Line extends ChildLine>(line: Line, products?: MenuProducts): Line =>
  line.modifierGroups
    ? { ...line, modifierGroups: updateModifiersPrices(products, line.modifierGroups, line.productId) }
    : line;

/**
 * Returns the line with a new price. If the back end has already rejected this price, the line gets the price that the
 * back end named instead.
 */
export function withPrice<Line extends NewBagLine>(line: Line, price: number, priceType?: PriceType): Line {
  const { refusedPrice, namedPrice } = line;
  if (price !== refusedPrice || namedPrice === undefined) return { ...line, price, priceType };
  return { ...line, price: namedPrice, priceType: undefined };
}

/**
 * Returns the line with the menu's price. The back end may have rejected an earlier price of this line (`refusedPrice`)
 * and named the right one (`namedPrice`). If the app would send the rejected price again, `withPrice` sets the price.
 * Otherwise, both values are outdated and are removed. `regularPrice` is the price without discounts, which some brands
 * send.
 */
function atMenuPrice<Line extends NewBagLine>(
  line: Line,
  price: number,
  priceType?: PriceType,
  regularPrice = price,
): Line {
  const sentPrice = isBrandIn(TALLY_PRODUCTS_INCLUDE_DISCOUNT_DATA) ? regularPrice : price;
  if (sentPrice === line.refusedPrice) return withPrice(line, price, priceType);
  const { refusedPrice: _, namedPrice: __, ...rest } = line;
  return { ...(rest as Line), price, priceType };
}

function priceCombo<Line extends NewBagLine>(line: Line, combo: MenuProduct, products?: MenuProducts): Line {
  const storedPrice = isBrandIn(CALCULATE_DEFAULT_COMBO_CHILD_ITEMS_PRICES_SUM) ? line.price : 0;
  return {
    ...atMenuPrice(line, combo.defaultPrice ?? storedPrice ?? 0, line.priceType),
    childItems: itemsBySlot(line.childItems, combo.childProducts).flatMap((child, position) =>
      child
        ? {
            ...withModifierPrices(child, products),
            price: getChildUpcharge(combo, position, child.productId, products),
          }
        : [],
    ),
  };
}

/**
 * Returns the lines with the prices of the current menu. If the menu has no price for a product, the line keeps its old
 * price. An exception: at `Mervos` and `ZAQ`, a combo that the menu lists without a price costs 0.
 */
export const updateBagItemsPrices = <Line extends NewBagLine>(
  lines: readonly Line[] = [],
  products?: MenuProducts,
  isHappyHour = false,
): Line[] =>
  lines.map((line) => {
    const product = products?.[line.productId];
    if (product && line.childItems?.length) return priceCombo(line, product, products);
    const { price, type } = getLowestPrice(product, isHappyHour);
    return atMenuPrice(
      withModifierPrices(line, products),
      type || price > 0 ? price : line.price,
      type,
      product?.defaultPrice,
    );
  });
