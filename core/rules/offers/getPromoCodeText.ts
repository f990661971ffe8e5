import type { Offer } from '../../domain/records/offer';

/**
 * Returns the promo code as a string, such as "SAVE10". If the code is missing, returns the offer's id. This can happen
 * with a bag that an earlier version of the app has saved.
 */
export const getPromoCodeText = (applied?: Pick<Offer, 'promoCode' | 'code' | 'id'>): string | undefined =>
  applied?.promoCode || applied?.code || applied?.id;
