import {
  EOfferStatuses,
  getStartOfUsableHours,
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

/** False if the offer was already used, or if its last day is over. The back end can still return such offers. */
export const isOfferUsable = (offer: OfferTimes | null | undefined, timeZone?: string): boolean =>
  !isPastDeal(offer, timeZone || DEFAULT_TIMEZONE);

/** False if the offer is inactive, or can be redeemed only in stores. Doesn't check whether the offer has ended. */
export const isOfferedOnline = (offer?: Partial<Offer>): boolean =>
  offer?.status !== EOfferStatuses.INACTIVE && !offer?.isRedeemableInStoreOnly;

/**
 * True if the offer is limited to certain hours, and the customer wants to use it at another time. `use.time` defaults
 * to now.
 */
export const isOutsideOfferHours = (offer: OfferTimes | null | undefined, use: OfferUse): boolean =>
  !!offer?.redemptionTimeRanges?.length && !checkOfferRedemptionTimeRangeAvailability(offer, use, use.time);

/**
 * Returns when the offer can be used, such as "Thursday, 11:00 AM". Returns `undefined` if it can be used at
 * `use.time`, or never again.
 */
export function nextOfferTimeText(offer: OfferTimes | null | undefined, use: OfferUse): string | undefined {
  const next =
    offer && isOutsideOfferHours(offer, use) ? getStartOfUsableHours(offer, use.storeTimezone, use.time) : undefined;
  const isToday = next?.hasSame(inZone(Date.now(), next.zoneName), 'day');
  return next?.toFormat(isToday ? TIME_FORMAT : `cccc, ${TIME_FORMAT}`);
}

/** True if the offer was redeemed or has expired. Also true if it will expire before its next valid hours. */
export const isOfferOver = (offer: OfferTimes | null | undefined, use: OfferUse): boolean =>
  !isOfferUsable(offer, use.storeTimezone) || (isOutsideOfferHours(offer, use) && !nextOfferTimeText(offer, use));
