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

/**
 * The latest deep link. If it contains a product id (`item_id`), events for Branch, the deep-link service, include this
 * id.
 */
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

/** Tells Branch, the deep-link service, that the customer has opened a product's page. */
export const logBranchIOViewItem = (product: IProductData, link?: LatestDeepLink) =>
  logProductEvent(EAttributionEvent.VIEW_ITEM, 'Product View', product, link);

/** Tells Branch, the deep-link service, that a product was added to the bag. */
export const logBranchIOAddToBag = (product: IProductData, link?: LatestDeepLink) =>
  logProductEvent(EAttributionEvent.ADD_TO_CART, 'Item added to bag', product, link, {
    productVariant: product.comboSize,
    customMetadata: { kind: 'New Addition', sauces: product.sauces },
  });

/** Tells Branch, the deep-link service, that the customer has opened the bag. */
export function logViewBag(link?: LatestDeepLink): void {
  void logBranchIOEvent(EAttributionEvent.VIEW_CART, { description: 'Bag Opened' }, {}, getProductId(link));
}

/**
 * Tells Branch, the deep-link service, that the customer has opened home (Nobix) or the menu (other brands). The
 * callers check the brand.
 */
export function logViewHome(link?: LatestDeepLink): void {
  void logBranchIOEvent(
    BranchIOCustomEvent.VIEW_HOME,
    { description: 'User navigated to home screen' },
    {},
    getProductId(link),
  );
}
