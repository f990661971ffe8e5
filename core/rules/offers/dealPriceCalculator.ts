import { EOfferType } from '../../domain/enums/offers';

type Deal = {
  regularPrice: number;
  /** The deal's price, or the amount that the deal takes off, for `buyCount` items together. */
  priceDiscount?: number;
  percentDiscount?: number;
  offerType?: string;
  buyCount?: number;
  /** True if the store rounds percentage deals down to whole cents. */
  locationDiscountDown?: boolean;
};

/** Returns the price of one item that is bought with the deal. */
export function dealPriceCalculator(deal: Deal): number {
  const { regularPrice, buyCount = 1 } = deal;
  // The amount for one item. `NaN` if the deal has no `priceDiscount`.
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
