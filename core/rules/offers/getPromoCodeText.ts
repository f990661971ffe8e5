import type { Offer } from '../../domain/records/offer';

/**
 * Returns the text of the applied promo code. If the bag was saved by an earlier version of the app, it may contain
 * only the offer's id. Then returns this id.
 */
export const getPromoCodeText = (applied?: Pick<Offer, 'promoCode' | 'code' | 'id'>): string | undefined =>
  applied?.promoCode || applied?.code || applied?.id;
