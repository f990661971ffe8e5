import {
  EOfferStatuses,
  getNextUsableTime,
  inZone,
  isPastDeal,
  type Offer,
  type OfferTimes,
  type StoreInfo,
} from '@corvane/core';
import { DEFAULT_TIMEZONE, TIME_FORMAT } from '../../config/constants/time';
import { checkOfferRedemptionTimeRangeAvailability } from './offerRestrictions';

/** Where an offer would be used, and for when: hours are judged by that time, or else by now. */
type OfferUse = Pick<StoreInfo, 'storeTimezone'> & { time?: number };

/** The customer's list also holds the offers that have ended or were used. */
export const isOfferUsable = (offer: OfferTimes | null | undefined, timeZone?: string): boolean =>
  !isPastDeal(offer, timeZone || DEFAULT_TIMEZONE);

/** Pricing refuses an offer that is not active, and one for the counter only. The customer's list holds both. */
export const isOfferedOnline = (offer?: Partial<Offer>): boolean =>
  offer?.status !== EOfferStatuses.INACTIVE && !offer?.isRedeemableInStoreOnly;

/** Whether an offer has hours, and they don't hold then. */
export const isOutsideOfferHours = (offer: OfferTimes | null | undefined, use: OfferUse): boolean =>
  !!offer?.redemptionTimeRanges?.length && !checkOfferRedemptionTimeRangeAvailability(offer, use, use.time);

/** From when an offer outside its hours can be used: "7:00 PM", or "Thursday, 11:00 AM". */
export function nextOfferTimeText(offer: OfferTimes | null | undefined, use: OfferUse): string | undefined {
  const next =
    offer && isOutsideOfferHours(offer, use) ? getNextUsableTime(offer, use.storeTimezone, use.time) : undefined;
  const isToday = next?.hasSame(inZone(Date.now(), next.zoneName), 'day');
  return next?.toFormat(isToday ? TIME_FORMAT : `cccc, ${TIME_FORMAT}`);
}

/** Whether an offer can't be used any more: it was, or it ends before its hours come back. */
export const isOfferOver = (offer: OfferTimes | null | undefined, use: OfferUse): boolean =>
  !isOfferUsable(offer, use.storeTimezone) || (isOutsideOfferHours(offer, use) && !nextOfferTimeText(offer, use));
