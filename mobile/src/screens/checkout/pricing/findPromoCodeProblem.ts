import { getPromoCodeText, type Offer, type TallyResponse } from '@corvane/core';
import { isPointsOrCertificateCode } from '../../../utils/offers/isPointsOrCertificateCode';

type PromoCode = Pick<Offer, 'id' | 'code' | 'promoCode' | 'points'>;

/**
 * Returns why the applied promo code gives no discount, or `undefined` if there is no problem.
 *
 * - `betterOffer`: The back end has applied another discount.
 * - `expired`: The back end has applied no discount, for example because the code has expired.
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
