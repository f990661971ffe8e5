import {
  type DeepLinkData,
  type OrderSubmitMeta,
  type RootState,
  roundToCents,
  sumOf,
  type TallyDiscount,
  textAt,
} from '@corvane/core';
import { type AttributedPurchase, logBranchPurchaseEvent } from '../../../analytics/attribution/conversionEvents';
import { CURRENCY } from '../../../analytics/eventParams';
import type { CheckoutProgress } from '../../../analytics/events/checkout';
import { getPricedProductData } from '../../../analytics/events/getPricedProductData';
import { logTips } from '../../../analytics/events/payment';
import { logPurchase, logPurchaseEvent } from '../../../analytics/events/purchase';
import { logRadarPurchaseEvent } from '../../../analytics/marketing/logRadarPurchaseEvent';
import { updateItemPricesWithDiscounts } from '../../../utils/offers/updateItemPricesWithDiscounts';
import { getProductDataFiller } from '../../../utils/productData/getProductDataFiller';
import { select } from '../../select/select';
import type { Fulfilled } from '../Fulfilled';
import { submissionOf } from './submissionOf';

const UNKNOWN = 'UNKNOWN';

const customerDataSettings = (state: RootState) => ({
  disableMParticle: !!select.applicationConfig.configSelector(state).disableMParticle,
  allProducts: select.menu.products(state),
});

function createPurchaseEventLogData(
  { value, tax, affiliation }: { value?: number; tax?: number; affiliation?: string },
  link: DeepLinkData | undefined,
  transactionId?: string,
  userId?: string,
): AttributedPurchase {
  return {
    canonicalUrl: textAt(link?.params, '$canonical_url'),
    title: textAt(link?.params, '$marketing_title'),
    transaction_id: String(transactionId ?? ''),
    revenue: value,
    currency: CURRENCY,
    tax,
    affiliation,
    item_id: textAt(link?.params, 'item_id'),
    http_referrer: textAt(link?.params, '~referring_link'),
    developer_identity: userId || undefined,
  };
}

/** Tells the geofencing service and the service that credits purchases to links. */
export function sendConversionEvents({ order }: OrderSubmitMeta, state: RootState): void {
  const progress = select.analytics.checkoutProgressData(state);
  if (!progress) return;
  const { value = 0, tax = 0 } = progress;
  const [discount] = select.tally.offersDiscountsExtended(state);
  const user = select.analytics.userPropertiesData(state);
  const link = select.deepLink.isDeeplinkClicked(state) ? select.deepLink.getDeeplinkData(state) : undefined;

  void logRadarPurchaseEvent({
    orderTotal: value,
    discountApplied: discount?.applied?.success,
    discountAmount: discount?.amount,
    orderType: user.fulfillment_type,
    revenue: roundToCents(value - tax),
  });
  void logBranchPurchaseEvent(createPurchaseEventLogData(progress, link, order?.orderId, user.user_id));
}

const withPromotion = <Item extends { item_id?: string }>(item: Item, discount?: TallyDiscount) =>
  discount?.appliedItems?.some(({ menuItemId }) => menuItemId === item.item_id)
    ? { ...item, promotion_id: discount.code, promotion_name: discount.name }
    : item;

/** "purchase" as the last step of the checkout's progress. Its items name only the first discount. */
export function sendCheckoutPurchaseEvent({ order, tallyOriginal }: OrderSubmitMeta, state: RootState): void {
  const orderId = String(order?.orderId ?? '');
  const progress = select.analytics.checkoutProgressData(state);
  const [discount] = select.tally.offersDiscountsExtended(state);
  const user = select.analytics.userPropertiesData(state);
  const purchase: CheckoutProgress | undefined = progress && {
    ...progress,
    items: progress.items.map((item) => withPromotion(item, discount)),
  };

  logPurchase(purchase, orderId, select.analytics.purchaseOrderData(state), user, {
    ...customerDataSettings(state),
    orderId,
    store_id: user.store_number,
    store_name: select.user.store(state)?.displayName,
    productData: updateItemPricesWithDiscounts(tallyOriginal.items, tallyOriginal.discounts),
    total: tallyOriginal.total,
  });
}

/** "purchase" in its e-commerce form, built from the priced lines. */
export function sendPurchaseEvent(action: Fulfilled<'postOrder'>, state: RootState): void {
  const order = action.payload;
  const orderId = String(submissionOf(action).order?.orderId ?? '');
  const { driverTip = 0, serverTip = 0, locationId, fulfillmentType } = action.meta.arg.originalArgs.body.orderData;
  const { items: orderItems, discounts, subTotal = 0, tax = 0 } = select.tally.tallyOriginal(state);
  const productDataFiller = getProductDataFiller({
    categories: select.menu.categories(state),
    products: select.menu.products(state),
    sizeGroups: select.menu.sizeGroups(state),
    isLoggedIn: select.user.isLoggedIn(state),
  });
  const items = select.bag.items(state);
  const favoriteItems = select.favoriteItems.list(state);

  logPurchaseEvent({
    orderItems: getPricedProductData({ productDataFiller, items, orderItems, discounts, favoriteItems }),
    orderId,
    tax,
    tip: driverTip + serverTip,
    subTotal: subTotal - sumOf(discounts, ({ amount }) => amount),
    storeId: locationId || UNKNOWN,
    handoffType: fulfillmentType || UNKNOWN,
    mParticlePurchaseParams: {
      ...customerDataSettings(state),
      orderId,
      store_id: order.storeData?.storeId,
      store_name: order.storeData?.displayName,
      productData: updateItemPricesWithDiscounts(order.items, order.discounts),
      total: order.total,
    },
  });
  logTips(select.analytics.purchaseOrderData(state).tip);
}
