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
  /** As the bag stores them. `listName` is where the customer found the product, such as the category "Burgers". */
  items: readonly { lineItemId?: number; listName?: string; index?: number }[];
  /** With the back end's prices. */
  orderItems?: readonly PricedLine[];
  discounts?: readonly TallyDiscount[];
  products?: MenuProducts;
  favoriteItems?: readonly FavoriteItem[];
};

/** A line's discounted units get an entry of their own. */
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
