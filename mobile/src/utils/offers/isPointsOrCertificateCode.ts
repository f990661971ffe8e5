import { getPromoCodeText, type Offer } from '@corvane/core';
import { CERTIFICATE_BASED_PROMO_CODE_OFFER, POINT_BASED_PROMO_CODE_OFFER } from '../../config/constants/promoCodes';

const PREFIXES = [POINT_BASED_PROMO_CODE_OFFER, CERTIFICATE_BASED_PROMO_CODE_OFFER];

/** Such a code adds points or a certificate to the customer's account, instead of discounting the order. */
export const isPointsOrCertificateCode = (promoCode: Pick<Offer, 'id' | 'code' | 'promoCode' | 'points'>): boolean =>
  (promoCode.points ?? 0) > 0 || PREFIXES.some((prefix) => getPromoCodeText(promoCode)?.startsWith(prefix));
