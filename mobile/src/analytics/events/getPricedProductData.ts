import type { FavoriteItem, PricedLine, TallyDiscount } from '@corvane/core';
import { isInFavorites } from '../../utils/favorites/favoriteHash';
import type { IProductData, ProductDataLine } from '../../utils/productData/getProductDataFiller';

export type PricedBag = {
  productDataFiller: (line: ProductDataLine) => IProductData;
  /** The bag's lines, which know the list that each product was picked from. */
  items: readonly { lineItemId?: number; listName?: string; index?: number }[];
  /** The pricing result's lines. */
  orderItems?: readonly PricedLine[];
  discounts?: readonly TallyDiscount[];
  favoriteItems?: readonly FavoriteItem[];
};

/** One record for each priced line, with the price of its whole quantity. */
export const getPricedProductData = ({
  productDataFiller,
  items,
  orderItems = [],
  discounts,
  favoriteItems,
}: PricedBag) =>
  orderItems.map((line) => {
    const { lineItemId, productId, childItems } = line;
    const quantity = line.quantity || 1;
    const modifierGroups = childItems?.length
      ? childItems.flatMap((child) => child.modifierGroups ?? [])
      : line.modifierGroups;
    const bagLine = items.find((item) => item.lineItemId === lineItemId);
    return productDataFiller({
      lineItemId,
      productId,
      quantity,
      price: (line.price || 0) * quantity,
      selectedChildProducts: childItems,
      selectedModifiers: modifierGroups,
      tallyDiscounts: discounts,
      isFavorite: isInFavorites({ productId, modifierGroups, childItems }, favoriteItems),
      listName: bagLine?.listName,
      index: bagLine?.index,
    });
  });
