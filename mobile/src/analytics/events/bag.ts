import { type EOrderOption, ignoreErrors, roundToCents } from '@corvane/core';
import { crashReports } from '@corvane/platform';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { type LatestDeepLink, logBranchIOAddToBag } from '../attribution/browsingEvents';
import { mParticleAddToCart, mParticleMultipleAddToCart } from '../customerData/commerceEvents';
import { CURRENCY, toHandoffParams, toHandoffType } from '../eventParams';
import { type EventParams, logAnalyticsEvent } from '../logAnalyticsEvent';
import type { IProductData } from '../productData/getProductDataFiller';
import { ANALYTICS_EVENTS } from '../vocabulary/eventNames';
import { EUserActions } from '../vocabulary/parameterValues';
import { getPriceBeforeDiscount, toAnalyticsItem, toStringOrEmpty } from './analyticsItem';

type BagChange = { products: IProductData[]; first: IProductData; orderOption?: EOrderOption; storeId?: string };
type BagParams = Record<'added' | 'removed', (change: BagChange) => EventParams>;

const toPromotionParams = ({ products, first }: BagChange) => ({
  is_logged_in: first.isLoggedIn,
  is_local_product: false,
  items: products.map(toAnalyticsItem),
  promotion_id: first.promotionId,
  promotion_name: first.promotionName,
});

const PROMOTION_FORM: BagParams = {
  added: (change) => ({ event_category: 'ORDER', user_action: EUserActions.CLICK, ...toPromotionParams(change) }),
  removed: (change) => ({ action: ANALYTICS_EVENTS.REMOVE_FROM_CART, ...toPromotionParams(change) }),
};

const ECOMMERCE_FORM: BagParams = {
  added: ({ first, orderOption, storeId }) => ({
    currency: CURRENCY,
    value: roundToCents(first.price * first.quantity),
    ...toHandoffParams(orderOption, storeId),
    items: [
      {
        ...toAnalyticsItem(first),
        price: getPriceBeforeDiscount(first),
        is_favorite: toStringOrEmpty(first.isFavorite),
      },
    ],
  }),
  removed: ({ products, first, orderOption, storeId }) => ({
    currency: CURRENCY,
    // The reports expect the number of products here, not their price.
    value: products.length,
    location_id: storeId,
    handoff_type: toHandoffType(orderOption),
    items: products.map((product) => ({ ...toAnalyticsItem(product), is_favorite: toStringOrEmpty(first.isFavorite) })),
  }),
};

const bagParams = byBrand({ [BRAND_IDS.Nobix]: ECOMMERCE_FORM }, PROMOTION_FORM);

export function logAddToBag(
  product: IProductData,
  link?: LatestDeepLink,
  orderOption?: EOrderOption,
  storeId?: string,
): void {
  logAnalyticsEvent(
    ANALYTICS_EVENTS.ADD_TO_CART,
    bagParams.added({ products: [product], first: product, orderOption, storeId }),
  );
  if (product.isLoggedIn) logBranchIOAddToBag(product, link);
}

/** Logs a single event for all `entries`. */
export function logRemoveFromBag(
  entries: readonly (IProductData | null | undefined)[],
  orderOption?: EOrderOption,
  storeId?: string,
): void {
  const products = entries.flatMap((product) => product ?? []);
  const [first] = products;
  if (!first) {
    void ignoreErrors(() =>
      crashReports.recordError(new Error('Cannot logRemoveFromBag (input: IProductData[] is null or empty)')),
    );
    return;
  }
  logAnalyticsEvent(ANALYTICS_EVENTS.REMOVE_FROM_CART, bagParams.removed({ products, first, orderOption, storeId }));
}

/** Only tells mParticle. For the other services, use `logAddToBag`. */
export function logAddToBagEvent(...addition: Parameters<typeof mParticleAddToCart>): void {
  void mParticleAddToCart(...addition);
}

export function logAddMultipleItemsToBag(...addition: Parameters<typeof mParticleMultipleAddToCart>): void {
  void mParticleMultipleAddToCart(...addition);
}

/** `category` is the button's name. */
export const logCTABagEvents = (category: string, product?: string) =>
  logAnalyticsEvent(ANALYTICS_EVENTS.CTA_CLICK, { event_category: category, event_product: product });

/** Only for Nobix: other brands use `logCTABagEvents`. `label` is the product's name. */
export const logCustomizeEvent = (label: string) => logAnalyticsEvent(ANALYTICS_EVENTS.PRODUCT_MODIFY_CART, { label });

const crossSellLogger = (name: string) => (params?: EventParams) => {
  if (params) logAnalyticsEvent(name, { experience: 'Quintel', ...params });
};

export const logCrossSellAdd = crossSellLogger(ANALYTICS_EVENTS.CROSS_SELL_ADD);
export const logCrossSellModify = crossSellLogger(ANALYTICS_EVENTS.CROSS_SELL_MODIFY);
export const logCrossSellImpression = crossSellLogger(ANALYTICS_EVENTS.CROSS_SELL_IMPRESSION);

/** `modification` is "Add" or "Remove". */
export const logCondiments = (modification: string) => (condimentType: string) => () =>
  logAnalyticsEvent(ANALYTICS_EVENTS.CONDIMENT_MODIFICATION_BAG, {
    condiment_type: condimentType,
    condiment_modification: modification,
  });

/** Analytics counts drink carriers as condiments. */
export const logDrinkCarrierIncrementCondimentEvent = logCondiments('Add')('Drink Carrier');
export const logDrinkCarrierDecrementCondimentEvent = logCondiments('Remove')('Drink Carrier');
