import type { Offer, TallyResponse } from '@corvane/core';
import { CERTIFICATE_BASED_PROMO_CODE_OFFER, POINT_BASED_PROMO_CODE_OFFER } from '../../../config/constants/promoCodes';

type PromoCode = Pick<Offer, 'code' | 'points' | 'userOfferId'>;

/** Why the priced order does not hold the applied promo code's discount, if it does not. */
export function judgePromoCode(
  promoCode: PromoCode | undefined,
  { fulfillment, discounts }: Partial<TallyResponse>,
): 'expired' | 'betterOffer' | undefined {
  if (!promoCode?.code || !fulfillment) return undefined;
  const { code, points = 0, userOfferId } = promoCode;

  if (!discounts?.length) {
    const prefixes = [POINT_BASED_PROMO_CODE_OFFER, CERTIFICATE_BASED_PROMO_CODE_OFFER];
    const isNoDiscount = points > 0 || prefixes.some((prefix) => code.startsWith(prefix));
    return isNoDiscount ? undefined : 'expired';
  }
  const isReplaced =
    discounts.some(({ applied }) => applied?.success) && !discounts.some(({ promocode }) => promocode === userOfferId);
  return isReplaced ? 'betterOffer' : undefined;
}
