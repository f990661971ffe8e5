import { EOfferType } from '../../domain/enums/offers';

type Deal = {
  regularPrice: number;
  /**
   * For an offer with a set price: what `buyCount` items cost together. For a fixed discount: how many dollars it takes
   * off these items.
   */
  priceDiscount?: number;
  percentDiscount?: number;
  offerType?: string;
  buyCount?: number;
  /**
   * True if the price after a percentage deal is rounded down to whole cents. Otherwise, it is rounded to the nearest
   * cent.
   */
  locationDiscountDown?: boolean;
};

/** Returns the price of one item after the deal's discount. */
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
      // Calculate with whole cents, because dollars cause rounding errors. For example, $4.60 minus 10% could become
      // $4.13 instead of $4.14.
      const cents = (Math.round(regularPrice * 100) * (100 - (deal.percentDiscount ?? 0))) / 100;
      return (deal.locationDiscountDown ? Math.trunc(cents) : Math.round(cents)) / 100;
    }
    default:
      return regularPrice;
  }
}
