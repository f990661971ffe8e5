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
  const { regularPrice, priceDiscount, percentDiscount = 0, buyCount = 1 } = deal;

  switch (deal.offerType) {
    case EOfferType.SET_PRICE:
    case EOfferType.BUY_X_GET_Y_SET_PRICE:
      return priceDiscount === undefined ? regularPrice : priceDiscount / buyCount;
    case EOfferType.FIXED_AMOUNT:
    case EOfferType.BUY_X_GET_Y_FIXED:
      return Math.max(0, regularPrice - (priceDiscount ?? 0) / buyCount);
    case EOfferType.PERCENT:
    case EOfferType.BUY_X_GET_Y_PERCENT: {
      const cents = regularPrice * (100 - percentDiscount);
      return (deal.locationDiscountDown ? Math.trunc(cents) : Math.round(cents)) / 100;
    }
    default:
      return regularPrice;
  }
}
