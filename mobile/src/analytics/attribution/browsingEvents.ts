import { type DeepLinkParams, textAt } from '@corvane/core';
import { EAttributionEvent } from '@corvane/platform';
import { CURRENCY } from '../eventParams';
import type { IProductData } from '../productData/getProductDataFiller';
import {
  BranchIOContentItemContentSchema,
  BranchIOContentItemProductCategory,
  BranchIOCustomEvent,
} from './contentVocabulary';
import { logBranchIOEvent } from './logBranchIOEvent';

/** If the latest deep link contains a product id (`item_id`), the events include it. */
export type LatestDeepLink = { deeplinkParams?: DeepLinkParams };

const getProductId = (link?: LatestDeepLink) => textAt(link?.deeplinkParams, 'item_id');

function logProductEvent(
  type: EAttributionEvent,
  description: string,
  product: IProductData,
  link?: LatestDeepLink,
  moreMetadata?: object,
): void {
  const eventData = { description, currency: CURRENCY, customData: { product_id: product.id } };
  const contentMetadata = {
    contentSchema: BranchIOContentItemContentSchema.COMMERCE_PRODUCT,
    price: product.price,
    quantity: product.quantity,
    sku: product.id,
    productName: product.name,
    productBrand: product.categoryName,
    productCategory: BranchIOContentItemProductCategory.FOOD_BEVERAGES_AND_TOBACCO,
    ...moreMetadata,
  };
  void logBranchIOEvent(type, eventData, { contentDescription: description, contentMetadata }, getProductId(link));
}

export const logBranchIOViewItem = (product: IProductData, link?: LatestDeepLink) =>
  logProductEvent(EAttributionEvent.VIEW_ITEM, 'Product View', product, link);

export const logBranchIOAddToBag = (product: IProductData, link?: LatestDeepLink) =>
  logProductEvent(EAttributionEvent.ADD_TO_CART, 'Item added to bag', product, link, {
    productVariant: product.comboSize,
    customMetadata: { kind: 'New Addition', sauces: product.sauces },
  });

export function logViewBag(link?: LatestDeepLink): void {
  void logBranchIOEvent(EAttributionEvent.VIEW_CART, { description: 'Bag Opened' }, {}, getProductId(link));
}

/** Home is only logged for Nobix, and the menu for other brands. The callers check the brand. */
export function logViewHome(link?: LatestDeepLink): void {
  void logBranchIOEvent(
    BranchIOCustomEvent.VIEW_HOME,
    { description: 'User navigated to home screen' },
    {},
    getProductId(link),
  );
}
