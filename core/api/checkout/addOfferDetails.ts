import type { Offer } from '../../domain/records/offer';
import type { TallyDiscount } from '../../domain/records/tally';
import { getPromoCodeText } from '../../rules/offers/getPromoCodeText';

/** Most servers name an offer by its `userOfferId`, and some by a code or its other id. Typed codes may come in small letters. */
function isNamed({ code, promocode }: TallyDiscount, offer: Partial<Offer>): boolean {
  const names = [offer.userOfferId, offer.promoCode, offer.code, offer.id].map((name) => name?.toUpperCase());
  return [code, promocode].some((name) => !!name && names.includes(name.toUpperCase()));
}

/**
 * Gives each priced discount the type and the conditions of the promo code or offer that it came from. From here on, `code`
 * is the `userOfferId`, and `promocode` is what the customer has typed.
 */
export const addOfferDetails = (
  discounts: TallyDiscount[],
  promoCode: Offer | undefined,
  offers: Partial<Offer>[],
): TallyDiscount[] =>
  discounts.map((discount) => {
    const isOfPromoCode = !!promoCode && isNamed(discount, promoCode);
    const offer = isOfPromoCode ? promoCode : offers.find((candidate) => isNamed(discount, candidate));
    if (!offer) return discount;
    const { applicability } = offer;
    return {
      ...discount,
      code: offer.userOfferId ?? discount.code,
      ...(isOfPromoCode && { promocode: getPromoCodeText(promoCode) }),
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
