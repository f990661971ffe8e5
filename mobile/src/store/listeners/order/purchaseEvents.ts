import { type DeepLinkData, type PlacedOrder, type RootState, roundToCents, sumOf, textAt } from '@corvane/core';
import { type AttributedPurchase, logBranchPurchaseEvent } from '../../../analytics/attribution/conversionEvents';
import { CURRENCY } from '../../../analytics/eventParams';
import { getPricedProductData } from '../../../analytics/events/getPricedProductData';
import { logTips } from '../../../analytics/events/payment';
import { logPurchase, logPurchaseEvent, purchaseOrderData } from '../../../analytics/events/purchase';
import { logRadarPurchaseEvent } from '../../../analytics/marketing/logRadarPurchaseEvent';
import { getProductDataFiller } from '../../../analytics/productData/getProductDataFiller';
import { select } from '../../select/select';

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

/** With the placed order's price and restaurant, because `state` may already describe the next order. */
const asOrdered = ({ order, tallyOriginal }: PlacedOrder, state: RootState): RootState => ({
  ...state,
  tally: { ...state.tally, original: tallyOriginal },
  userData: { ...state.userData, store: order.storeData ?? state.userData.store },
});

const customerOf = ({ orderData, payments }: PlacedOrder, state: RootState) => ({
  ...select.analytics.userPropertiesData(state),
  fulfillment_type: orderData.fulfillmentType,
  payment_type: payments.map(({ type }) => type).join(),
});

/** Reports the purchase to Radar (geofencing) and to Branch (deep links). */
export function sendConversionEvents(placed: PlacedOrder, present: RootState): void {
  const state = asOrdered(placed, present);
  const progress = select.analytics.checkoutProgressData(state);
  if (!progress) return;
  const { value = 0, tax = 0 } = progress;
  const [discount] = select.tally.offersDiscountsExtended(state);
  const user = customerOf(placed, state);
  const link = select.deepLink.isDeeplinkClicked(state) ? select.deepLink.getDeeplinkData(state) : undefined;

  void logRadarPurchaseEvent({
    orderTotal: value,
    discountApplied: discount?.applied?.success,
    discountAmount: discount?.amount,
    orderType: user.fulfillment_type,
    revenue: roundToCents(value - tax),
  });
  void logBranchPurchaseEvent(createPurchaseEventLogData(progress, link, placed.order.orderId, user.user_id));
}

/** For the brands in `NOBIX_SPECIFIC_EVENTS`, use `sendPurchaseEvent` instead. */
export function sendCheckoutPurchaseEvent(placed: PlacedOrder, present: RootState): void {
  const { order, tallyOriginal } = placed;
  const state = asOrdered(placed, present);
  const orderId = String(order.orderId);
  const progress = select.analytics.checkoutProgressData(state);
  const user = customerOf(placed, state);

  logPurchase(progress, orderId, purchaseOrderData(placed, select.checkout.timezone(state)), user, {
    ...customerDataSettings(state),
    orderId,
    store_id: user.store_number,
    store_name: select.user.store(state)?.displayName,
    order: tallyOriginal,
    total: tallyOriginal.total,
  });
}

/** Only for the brands in `NOBIX_SPECIFIC_EVENTS`. */
export function sendPurchaseEvent({ order, orderData, tallyOriginal }: PlacedOrder, state: RootState): void {
  const orderId = String(order.orderId);
  const { driverTip = 0, serverTip = 0, locationId, fulfillmentType } = orderData;
  const { items: orderItems, discounts, subTotal = 0, tax = 0 } = tallyOriginal;
  const productDataFiller = getProductDataFiller(select.analytics.productContext(state));
  const items = select.bag.items(state);
  const products = select.menu.products(state);
  const favoriteItems = select.favoriteItems.list(state);

  logPurchaseEvent({
    orderItems: getPricedProductData({ productDataFiller, items, orderItems, discounts, products, favoriteItems }),
    orderId,
    tax,
    tip: driverTip + serverTip,
    coupon: discounts?.find(({ promocode, applied }) => promocode && applied?.success)?.promocode,
    subTotal: subTotal - sumOf(discounts, ({ amount }) => amount),
    storeId: locationId || UNKNOWN,
    handoffType: fulfillmentType || UNKNOWN,
    mParticlePurchaseParams: {
      ...customerDataSettings(state),
      orderId,
      store_id: order.storeData?.storeId,
      store_name: order.storeData?.displayName,
      order,
      total: order.total,
    },
  });
  logTips(orderData.serverTip);
}
