import type { Offer } from '../../domain/records/offer';

/**
 * Returns the promo code, such as "SAVE10". If an earlier app version has stored the applied offer without its code,
 * returns the offer's id.
 */
export const getPromoCodeText = (applied?: Pick<Offer, 'promoCode' | 'code' | 'id'>): string | undefined =>
  applied?.promoCode || applied?.code || applied?.id;
