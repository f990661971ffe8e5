import { type Offer, roundToCents } from '@corvane/core';
import { dealUnitPrice } from '../../../utils/offers/dealUnitPrice';

/** For one unit. Returns `undefined` unless the offer's first eligible item is this product. */
export function dealPriceOf(offer: Partial<Offer>, productId: string, price: { base: number; withModifiers: number }) {
  const { applicability, type } = offer;
  // Offers with several eligible items open no product page (see `getDealTarget`), so only check the first item.
  if (applicability?.eligibleIds?.[0]?.menuId !== productId) return undefined;

  const reduced = dealUnitPrice({
    regularPrice: price.base,
    priceDiscount: applicability.price,
    percentDiscount: applicability.percent,
    offerType: type,
    buyCount: applicability.buyCount,
    locationDiscountDown: true,
  });
  // The deal only reduces the price of the dish itself, not of its modifiers.
  return roundToCents(reduced + price.withModifiers - price.base);
}

/** The offer can limit how many units get the discount. */
export function dealTotalOf(offer: Partial<Offer>, quantity: number, price: { regular: number; deal?: number }) {
  if (price.deal === undefined) return undefined;
  const reduced = Math.min(quantity, offer.applicability?.maxRecurrence || quantity);
  return roundToCents(price.deal * reduced + price.regular * (quantity - reduced));
}
