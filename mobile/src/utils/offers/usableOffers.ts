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

/** The store's time zone, and the time at which the offer is to be used (by default now). */
type OfferUse = Pick<StoreInfo, 'storeTimezone'> & { time?: number };

/** False if the offer has ended or was used. The customer's list of offers also contains these. */
export const isOfferUsable = (offer: OfferTimes | null | undefined, timeZone?: string): boolean =>
  !isPastDeal(offer, timeZone || DEFAULT_TIMEZONE);

/**
 * False if the offer is inactive, or can be redeemed only in stores. The customer's list of offers also contains these.
 * Doesn't check whether the offer has ended: `isOfferUsable` does.
 */
export const isOfferedOnline = (offer?: Partial<Offer>): boolean =>
  offer?.status !== EOfferStatuses.INACTIVE && !offer?.isRedeemableInStoreOnly;

/** True if the offer can be used only at certain hours, and `use.time` is outside of them. */
export const isOutsideOfferHours = (offer: OfferTimes | null | undefined, use: OfferUse): boolean =>
  !!offer?.redemptionTimeRanges?.length && !checkOfferRedemptionTimeRangeAvailability(offer, use, use.time);

/**
 * Returns when the offer can be used again, such as "7:00 PM" or "Thursday, 11:00 AM". Returns `undefined` if it can be
 * used now, or if it ends before its hours begin again.
 */
export function nextOfferTimeText(offer: OfferTimes | null | undefined, use: OfferUse): string | undefined {
  const next =
    offer && isOutsideOfferHours(offer, use) ? getNextUsableTime(offer, use.storeTimezone, use.time) : undefined;
  const isToday = next?.hasSame(inZone(Date.now(), next.zoneName), 'day');
  return next?.toFormat(isToday ? TIME_FORMAT : `cccc, ${TIME_FORMAT}`);
}

/** True if an offer can't be used any more: it has ended or was used, or it will end before its hours begin again. */
export const isOfferOver = (offer: OfferTimes | null | undefined, use: OfferUse): boolean =>
  !isOfferUsable(offer, use.storeTimezone) || (isOutsideOfferHours(offer, use) && !nextOfferTimeText(offer, use));
