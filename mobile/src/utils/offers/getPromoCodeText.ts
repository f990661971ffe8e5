import type { Offer } from '@corvane/core';

/** A typed code comes back in one of these fields, a code from the rewards list in the other. */
export const getPromoCodeText = (applied?: Pick<Offer, 'promoCode' | 'code'>): string | undefined =>
  applied?.promoCode || applied?.code;
