import type { Offer } from '../../domain/records/offer';

/** Returns the offer's id if an earlier app version has stored the offer without its code. */
export const getPromoCodeText = (applied?: Pick<Offer, 'promoCode' | 'code' | 'id'>): string | undefined =>
  applied?.promoCode || applied?.code || applied?.id;
