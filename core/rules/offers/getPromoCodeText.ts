import type { Offer } from '../../domain/records/offer';

/** Returns the applied promo code, or the offer's id if a bag from an earlier version has nothing else. */
export const getPromoCodeText = (applied?: Pick<Offer, 'promoCode' | 'code' | 'id'>): string | undefined =>
  applied?.promoCode || applied?.code || applied?.id;
