import type { Offer } from '../../domain/records/offer';
import type { TallyDiscount } from '../../domain/records/tally';

/** Gives each priced discount the type and the conditions of the promo code or offer that it came from. */
export function joinDiscounts(discounts: TallyDiscount[], offers: (Partial<Offer> | undefined)[]): TallyDiscount[] {
  return discounts.map((discount) => {
    const offer = discount.code ? offers.find((candidate) => candidate?.userOfferId === discount.code) : undefined;
    if (!offer) return discount;
    const { applicability } = offer;
    return {
      ...discount,
      type: offer.type,
      offerType: discount.type,
      amount: discount.amount ?? 0,
      appliedItems: discount.appliedItems ?? [],
      applicability: {
        ...applicability,
        buyCount: applicability?.buyCount ?? 1,
        getCount: applicability?.getCount ?? 1,
      },
    };
  });
}
