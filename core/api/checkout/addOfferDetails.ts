import type { Offer } from '../../domain/records/offer';
import type { TallyDiscount } from '../../domain/records/tally';
import { getPromoCodeText } from '../../rules/offers/getPromoCodeText';

/** Ignores the letter case, because customers type promo codes. */
function isDiscountOf({ code, promocode }: TallyDiscount, offer: Partial<Offer>): boolean {
  // The discount's `code` or `promocode` can contain any of these values of the offer.
  const names = [offer.userOfferId, offer.promoCode, offer.code, offer.id].map((name) => name?.toUpperCase());
  return [code, promocode].some((name) => !!name && names.includes(name.toUpperCase()));
}

export const addOfferDetails = (
  discounts: TallyDiscount[],
  promoCode: Offer | undefined,
  offers: Partial<Offer>[],
): TallyDiscount[] =>
  discounts.map((discount) => {
    const isOfPromoCode = !!promoCode && isDiscountOf(discount, promoCode);
    const offer = isOfPromoCode ? promoCode : offers.find((candidate) => isDiscountOf(discount, candidate));
    if (!offer) return discount;
    const { applicability } = offer;
    return {
      ...discount,
      code: offer.userOfferId ?? discount.code,
      ...(isOfPromoCode && { promocode: getPromoCodeText(promoCode) }),
      // The old `type`, such as `PROMO_CODE`, moves to `offerType`. The new `type` is, for example, `PERCENT`.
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
