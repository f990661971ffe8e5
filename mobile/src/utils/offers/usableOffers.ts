import { isDateInPastForTimezone, lastDayOf, type Offer, type StoreInfo } from '@corvane/core';
import { DEFAULT_TIMEZONE } from '../../config/constants/time';
import { checkOfferRedemptionTimeRangeAvailability } from './offerRestrictions';

type End = Pick<Offer, 'endDateTime' | 'displayExpirationDate'>;

/** An offer lasts through its last day in the restaurant's zone, and for ever when it names none. */
export function hasOfferEnded(offer: End | null | undefined, timeZone?: string): boolean {
  const lastDay = lastDayOf(offer ?? {});
  return !!lastDay && isDateInPastForTimezone(lastDay, timeZone || DEFAULT_TIMEZONE);
}

/** The customer's list also holds the offers that have ended or were used. */
export const isOfferUsable = (offer: End & Pick<Offer, 'redemptionDate'>, timeZone?: string): boolean =>
  !offer.redemptionDate && !hasOfferEnded(offer, timeZone);

/** Whether an offer has hours, and they don't hold now. Without a restaurant no hours hold. */
export const isOutsideOfferHours = (
  offer: Pick<Offer, 'redemptionTimeRanges'> | null | undefined,
  store?: Pick<StoreInfo, 'storeTimezone'> | null,
): boolean => !!offer?.redemptionTimeRanges && !checkOfferRedemptionTimeRangeAvailability(offer, store);
