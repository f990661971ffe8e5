import { EOfferType } from '../../domain/enums/offers';

type Deal = {
  regularPrice: number;
  /** The new price of `buyCount` items together, or their discount in dollars, depending on `offerType`. */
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

/** Returns the price of one item that is bought with the deal. */
export function dealPriceCalculator(deal: Deal): number {
  const { regularPrice, buyCount = 1 } = deal;
  // `priceDiscount` is for `buyCount` items together, so divide it to get one item's share. `NaN` means that
  // `priceDiscount` is missing.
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
