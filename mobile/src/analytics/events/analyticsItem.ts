import { roundToCents } from '@corvane/core';
import { omitFalsy } from '../eventParams';
import type { IProductData } from '../productData/getProductDataFiller';

export const toStringOrEmpty = (value?: boolean | number) => String(value ?? '');

/** For the `items` of `VIEW_ITEM`. Leaves out a price of 0. */
export const toViewedItem = (product: IProductData) =>
  omitFalsy({
    item_id: product.id,
    item_name: product.name,
    item_category: product.categoryName,
    item_list_name: product.listName,
    price: product.price,
    discount: product.discount,
    promotion_id: product.promotionId,
    promotion_name: product.promotionName,
    quantity: product.quantity,
    is_favorite: toStringOrEmpty(product.isFavorite),
    index: toStringOrEmpty(product.index),
  });

/** For an event's `items`, with choices such as toppings. Leaves out a price of 0. */
export const toAnalyticsItem = (product: IProductData) => ({
  ...toViewedItem(product),
  ...omitFalsy({
    item_category2: product.sideName,
    item_category3: product.drinkName,
    item_category4: product.sauces,
    item_category5: product.toppings,
    item_variant: product.comboSize,
    coupon: product.coupon,
  }),
});

/** Like `toAnalyticsItem`, but keeps a price of 0. */
export const toPricedItem = (product: IProductData) => ({
  ...toAnalyticsItem(product),
  price: roundToCents(product.price),
});

export const getPriceBeforeDiscount = ({ price, discount = 0 }: IProductData) => roundToCents(price + discount);
