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

/** The bag's lines with the back end's prices, and what is needed to describe them in analytics events. */
export type PricedBag = {
  productDataFiller: (line: ProductDataLine) => IProductData;
  /** The bag's lines. `listName` is the list from which the customer has added the product. */
  items: readonly { lineItemId?: number; listName?: string; index?: number }[];
  /** The same lines, with the back end's prices. */
  orderItems?: readonly PricedLine[];
  discounts?: readonly TallyDiscount[];
  products?: MenuProducts;
  favoriteItems?: readonly FavoriteItem[];
};

/**
 * Returns the analytics data of each line that the back end has priced. If only some units of a line have a discount,
 * these units get an entry of their own.
 */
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
