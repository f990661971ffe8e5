import { EOfferType } from '../../domain/enums/offers';

type Deal = {
  regularPrice: number;
  /** For a set price: what `buyCount` items cost together. For a fixed discount: the dollars off these items. */
  priceDiscount?: number;
  percentDiscount?: number;
  offerType?: string;
  buyCount?: number;
  /** If true, a percentage deal's price is rounded down to cents, instead of to the nearest cent. */
  locationDiscountDown?: boolean;
};

/** Returns the discounted price of one item. */
export function dealPriceCalculator(deal: Deal): number {
  const { regularPrice, buyCount = 1 } = deal;
  const amountPerItem = (deal.priceDiscount ?? Number.NaN) / buyCount;

  switch (deal.offerType) {
    case EOfferType.SET_PRICE:
    case EOfferType.BUY_X_GET_Y_SET_PRICE:
      return Number.isNaN(amountPerItem) ? regularPrice : amountPerItem;
    case EOfferType.FIXED_AMOUNT:
    case EOfferType.BUY_X_GET_Y_FIXED:
      return Math.max(0, regularPrice - (amountPerItem || 0));
    case EOfferType.PERCENT:
    case EOfferType.BUY_X_GET_Y_PERCENT: {
      // Dollars cause rounding errors: $4.60 minus 10% could become $4.13 instead of $4.14.
      const cents = (Math.round(regularPrice * 100) * (100 - (deal.percentDiscount ?? 0))) / 100;
      return (deal.locationDiscountDown ? Math.trunc(cents) : Math.round(cents)) / 100;
    }
    default:
      return regularPrice;
  }
}
