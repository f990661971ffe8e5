import {
  type FavoriteItem,
  isInFavorites,
  type MenuProducts,
  type PricedLine,
  type TallyDiscount,
} from '@corvane/core';
import { splitDiscountedUnits } from '../../utils/offers/splitDiscountedUnits';
import { getProductPrice } from '../customerData/getProductPrice';
import type { IProductData, ProductDataLine } from '../productData/getProductDataFiller';

export type PricedBag = {
  productDataFiller: (line: ProductDataLine) => IProductData;
  /** The bag's lines, which know the list that each product was picked from. */
  items: readonly { lineItemId?: number; listName?: string; index?: number }[];
  /** The pricing result's lines. */
  orderItems?: readonly PricedLine[];
  discounts?: readonly TallyDiscount[];
  products?: MenuProducts;
  favoriteItems?: readonly FavoriteItem[];
};

/** One record for each priced line, and one for its units that a discount has made cheaper. */
export const getPricedProductData = ({ productDataFiller, items, favoriteItems, products, ...priced }: PricedBag) =>
  splitDiscountedUnits(priced.orderItems, priced.discounts).map((line) => {
    const { lineItemId, productId, quantity, childItems, discount } = line;
    const modifierGroups = childItems?.length
      ? childItems.flatMap((child) => child.modifierGroups ?? [])
      : line.modifierGroups;
    const bagLine = items.find((item) => item.lineItemId === lineItemId);
    return productDataFiller({
      lineItemId,
      productId,
      quantity,
      price: getProductPrice(line, products),
      selectedChildProducts: childItems,
      selectedModifiers: modifierGroups,
      tallyDiscounts: discount && [discount],
      isFavorite: isInFavorites({ productId, modifierGroups, childItems }, favoriteItems),
      listName: bagLine?.listName,
      index: bagLine?.index,
    });
  });
