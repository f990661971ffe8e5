import { isDateInPastForTimezone, type Offer, type StoreInfo } from '@corvane/core';
import { DEFAULT_TIMEZONE } from '../../config/constants/time';
import { checkOfferRedemptionTimeRangeAvailability } from './offerRestrictions';

/** An offer lasts through its last day in the restaurant's zone, and for ever when it names none. */
export const hasOfferEnded = (offer: Pick<Offer, 'endDateTime'> | null | undefined, timeZone?: string): boolean =>
  !!offer?.endDateTime && isDateInPastForTimezone(offer.endDateTime, timeZone || DEFAULT_TIMEZONE);

/** The customer's list also holds the offers that have ended or were used. */
export const isOfferUsable = (offer: Pick<Offer, 'redemptionDate' | 'endDateTime'>, timeZone?: string): boolean =>
  !offer.redemptionDate && !hasOfferEnded(offer, timeZone);

/** Whether an offer has hours, and they don't hold now. Without a restaurant no hours hold. */
export const isOutsideOfferHours = (
  offer: Pick<Offer, 'redemptionTimeRanges'> | null | undefined,
  store?: Pick<StoreInfo, 'storeTimezone'> | null,
): boolean => !!offer?.redemptionTimeRanges && !checkOfferRedemptionTimeRangeAvailability(offer, store);
