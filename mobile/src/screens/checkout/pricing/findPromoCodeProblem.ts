import { getPromoCodeText, type Offer, type TallyResponse } from '@corvane/core';
import { isPointsOrCertificateCode } from '../../../utils/offers/isPointsOrCertificateCode';

type PromoCode = Pick<Offer, 'id' | 'code' | 'promoCode' | 'points'>;

/**
 * Returns why the applied promo code gives no discount, or `undefined` if there is no problem to report.
 *
 * - `betterOffer`: The back end has applied another discount instead.
 * - `expired`: The back end has applied no discount at all. The code may have expired, but there can be other reasons.
 */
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
