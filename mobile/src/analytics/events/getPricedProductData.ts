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

/** The bag's lines with the back end's prices, and the data that describes the products. */
export type PricedBag = {
  productDataFiller: (line: ProductDataLine) => IProductData;
  /**
   * The lines as the bag stores them. `listName` is the list where the customer found the product, such as the category
   * "Burgers".
   */
  items: readonly { lineItemId?: number; listName?: string; index?: number }[];
  /** The bag's lines with the back end's prices. */
  orderItems?: readonly PricedLine[];
  discounts?: readonly TallyDiscount[];
  products?: MenuProducts;
  favoriteItems?: readonly FavoriteItem[];
};

/** Returns the bag's products for analytics, with prices. A line's discounted units get an entry of their own. */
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
