import { isDateInPastForTimezone, type Offer } from '@corvane/core';
import { DEFAULT_TIMEZONE } from '../../config/constants/time';

/** An offer lasts through its last day in the restaurant's zone, and for ever when it names none. */
export const hasOfferEnded = (offer: Pick<Offer, 'endDateTime'> | null | undefined, timeZone?: string): boolean =>
  !!offer?.endDateTime && isDateInPastForTimezone(offer.endDateTime, timeZone || DEFAULT_TIMEZONE);

/** The customer's list also holds the offers that have ended or were used. */
export const isOfferUsable = (offer: Offer, timeZone?: string): boolean =>
  !offer.redemptionDate && !hasOfferEnded(offer, timeZone);

/** Whether the bag may propose the offer. Pricing refuses one that is for the counter only. */
export const canSuggestOffer = (offer: Offer, timeZone?: string): boolean =>
  isOfferUsable(offer, timeZone) && !offer.isRedeemableInStoreOnly;
