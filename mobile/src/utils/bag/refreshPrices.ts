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

/** Other dishes may charge another price for the same modifier. */
export const modifierPriceOnDish = (
  dishId: string,
  groupId: string,
  modifierProductId: string,
  products?: MenuProducts,
) => modifierPrice(modifierOnDish(products?.[dishId], groupId, modifierProductId) ?? { modifierProductId }, products);

/** `parentId` is the product that has these groups: a dish or, for nested choices, a modifier. */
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

/** If the back end has rejected this price before, uses the back end's own price (`namedPrice`). */
export function withPrice<Line extends NewBagLine>(line: Line, price: number, priceType?: PriceType): Line {
  const { refusedPrice, namedPrice } = line;
  if (price !== refusedPrice || namedPrice === undefined) return { ...line, price, priceType };
  return { ...line, price: namedPrice, priceType: undefined };
}

function atMenuPrice<Line extends NewBagLine>(
  line: Line,
  price: number,
  priceType?: PriceType,
  regularPrice = price,
): Line {
  // In price requests, some brands send the regular price, without discounts.
  const sentPrice = isBrandIn(TALLY_PRODUCTS_INCLUDE_DISCOUNT_DATA) ? regularPrice : price;
  if (sentPrice === line.refusedPrice) return withPrice(line, price, priceType);
  // The back end hasn't rejected this price. So forget an older rejected price and its correction (`namedPrice`).
  const { refusedPrice: _, namedPrice: __, ...rest } = line;
  return { ...(rest as Line), price, priceType };
}

function priceCombo<Line extends NewBagLine>(line: Line, combo: MenuProduct, products?: MenuProducts): Line {
  // If the menu lacks the combo's price, some brands keep the old price. Others only charge for the combo's items.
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

/** If the menu's price is missing or 0, the line keeps its old price. For combos, see `priceCombo`. */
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
