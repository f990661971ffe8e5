import { EOfferType } from '../../domain/enums/offers';

type Deal = {
  regularPrice: number;
  /** The set price, or the amount off, for `buyCount` items together. */
  priceDiscount?: number;
  percentDiscount?: number;
  offerType?: string;
  buyCount?: number;
  /** The store cuts percent prices to cents instead of rounding them. */
  locationDiscountDown?: boolean;
};

/** The price of one item bought under the deal. */
export function dealPriceCalculator(deal: Deal): number {
  const { regularPrice, buyCount = 1 } = deal;
  // Without a price, or with a count of 0, this is no number.
  const amount = (deal.priceDiscount ?? Number.NaN) / buyCount;

  switch (deal.offerType) {
    case EOfferType.SET_PRICE:
    case EOfferType.BUY_X_GET_Y_SET_PRICE:
      return Number.isNaN(amount) ? regularPrice : amount;
    case EOfferType.FIXED_AMOUNT:
    case EOfferType.BUY_X_GET_Y_FIXED:
      return Math.max(0, regularPrice - (amount || 0));
    case EOfferType.PERCENT:
    case EOfferType.BUY_X_GET_Y_PERCENT: {
      const cents = regularPrice * (100 - (deal.percentDiscount ?? 0));
      return (deal.locationDiscountDown ? Math.trunc(cents) : Math.round(cents)) / 100;
    }
    default:
      return regularPrice;
  }
}
