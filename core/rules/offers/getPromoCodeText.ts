import type { Offer } from '../../domain/records/offer';

/** The applied code, as the customer has typed it. A bag that was stored long ago may know it only by its offer's id. */
export const getPromoCodeText = (applied?: Pick<Offer, 'promoCode' | 'code' | 'id'>): string | undefined =>
  applied?.promoCode || applied?.code || applied?.id;
