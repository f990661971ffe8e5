import { getPromoCodeText, type Offer, type TallyResponse } from '@corvane/core';
import { isPointsOrCertificateCode } from '../../../utils/offers/isPointsOrCertificateCode';

type PromoCode = Pick<Offer, 'id' | 'code' | 'promoCode' | 'points'>;

/** `betterOffer`: the back end has applied another discount. `expired`: the back end has applied no discount. */
export function findPromoCodeProblem(
  promoCode: PromoCode | undefined,
  { fulfillment, discounts = [] }: Partial<TallyResponse>,
): 'expired' | 'betterOffer' | undefined {
  const code = getPromoCodeText(promoCode);
  if (!promoCode || !code || !fulfillment) return undefined;

  const granted = discounts.filter(({ applied }) => applied?.success !== false);
  if (granted.some(({ promocode }) => promocode === code)) return undefined;
  if (granted.length > 0) return 'betterOffer';
  return isPointsOrCertificateCode(promoCode) ? undefined : 'expired';
}
