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

/** What the modifier costs on this dish. Another may charge less. */
export const priceOnDish = (dishId: string, groupId: string, modifierProductId: string, products?: MenuProducts) =>
  modifierPrice(modifierOnDish(products?.[dishId], groupId, modifierProductId) ?? { modifierProductId }, products);

/** The chosen modifiers, and those of the modifiers, at what their dish charges. */
export const updateModifiersPrices = (
  products: MenuProducts | undefined,
  groups: readonly SelectedModifierGroup[] | undefined,
  parentId: string,
): SelectedModifierGroup[] =>
  (groups ?? []).map((group) => ({
    ...group,
    modifiers: (group.modifiers ?? []).map((modifier) => {
      const price = priceOnDish(parentId, group.productId, modifier.productId, products) ?? modifier.price ?? 0;
      return withModifierPrices({ ...modifier, price }, products);
    }),
  }));

const withModifierPrices = <Line extends ChildLine>(line: Line, products?: MenuProducts): Line =>
  line.modifierGroups
    ? { ...line, modifierGroups: updateModifiersPrices(products, line.modifierGroups, line.productId) }
    : line;

/** The line at its new price. Where the back end has refused that one, the price that it named stands in its place. */
export function withPrice<Line extends NewBagLine>(line: Line, price: number, priceType?: PriceType): Line {
  const { refusedPrice, namedPrice } = line;
  if (price !== refusedPrice || namedPrice === undefined) return { ...line, price, priceType };
  return { ...line, price: namedPrice, priceType: undefined };
}

/**
 * What was refused and named counts only until the menu gives another price. A back end that takes the discounts off by
 * itself is sent the regular one, so that is what it refuses.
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

/** The lines at the prices of the current menu. A product without a menu price keeps the line's. */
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
