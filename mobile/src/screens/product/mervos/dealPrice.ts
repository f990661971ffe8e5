import { type Offer, roundToCents } from '@corvane/core';
import { dealUnitPrice } from '../../../utils/offers/dealUnitPrice';

/**
 * The price of one unit with the offer's discount, or `undefined` if the product isn't the offer's first eligible item.
 * Paid modifiers are not discounted.
 */
export function dealPriceOf(offer: Partial<Offer>, productId: string, price: { base: number; withModifiers: number }) {
  const { applicability, type } = offer;
  if (applicability?.eligibleIds?.[0]?.menuId !== productId) return undefined;

  const reduced = dealUnitPrice({
    regularPrice: price.base,
    priceDiscount: applicability.price,
    percentDiscount: applicability.percent,
    offerType: type,
    buyCount: applicability.buyCount,
    locationDiscountDown: true,
  });
  return roundToCents(reduced + price.withModifiers - price.base);
}

/** The price of `quantity` units. Units beyond the offer's limit cost the regular price. */
export function dealTotalOf(offer: Partial<Offer>, quantity: number, price: { regular: number; deal?: number }) {
  if (price.deal === undefined) return undefined;
  const reduced = Math.min(quantity, offer.applicability?.maxRecurrence || quantity);
  return roundToCents(price.deal * reduced + price.regular * (quantity - reduced));
}
