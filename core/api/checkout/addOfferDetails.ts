import type { Offer } from '../../domain/records/offer';
import type { TallyDiscount } from '../../domain/records/tally';
import { getPromoCodeText } from '../../rules/offers/getPromoCodeText';

/**
 * True if the discount belongs to the offer. Servers identify an offer by its `userOfferId`, `id` or code. The letter
 * case is ignored, because customers type promo codes.
 */
function isDiscountOf({ code, promocode }: TallyDiscount, offer: Partial<Offer>): boolean {
  const names = [offer.userOfferId, offer.promoCode, offer.code, offer.id].map((name) => name?.toUpperCase());
  return [code, promocode].some((name) => !!name && names.includes(name.toUpperCase()));
}

/**
 * Adds details to the discounts in the order's price (tally): the type and the conditions of the promo code or offer
 * that gives the discount. In the result, `code` is the offer's `userOfferId`. Only discounts of a promo code also have
 * a `promocode`: the code that the customer has entered.
 */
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
