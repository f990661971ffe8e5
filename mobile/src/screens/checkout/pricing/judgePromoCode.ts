import { getPromoCodeText, type Offer, type TallyResponse } from '@corvane/core';
import { CERTIFICATE_BASED_PROMO_CODE_OFFER, POINT_BASED_PROMO_CODE_OFFER } from '../../../config/constants/promoCodes';

type PromoCode = Pick<Offer, 'id' | 'code' | 'promoCode' | 'points'>;

const WITHOUT_DISCOUNT = [POINT_BASED_PROMO_CODE_OFFER, CERTIFICATE_BASED_PROMO_CODE_OFFER];

/** Why the priced order does not hold the applied promo code's discount, if it does not. */
export function judgePromoCode(
  promoCode: PromoCode | undefined,
  { fulfillment, discounts = [] }: Partial<TallyResponse>,
): 'expired' | 'betterOffer' | undefined {
  const code = getPromoCodeText(promoCode);
  if (!code || !fulfillment) return undefined;

  const granted = discounts.filter(({ applied }) => applied?.success !== false);
  if (granted.some(({ promocode }) => promocode === code)) return undefined;
  if (granted.length > 0) return 'betterOffer';

  const earnsPoints = (promoCode?.points ?? 0) > 0;
  return earnsPoints || WITHOUT_DISCOUNT.some((prefix) => code.startsWith(prefix)) ? undefined : 'expired';
}
