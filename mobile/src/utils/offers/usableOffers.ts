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

/** True unless the offer has ended or was used. The customer's list also contains such offers. */
export const isOfferUsable = (offer: OfferTimes | null | undefined, timeZone?: string): boolean =>
  !isPastDeal(offer, timeZone || DEFAULT_TIMEZONE);

/**
 * True if the offer can be used for an order in the app. The customer's list also contains inactive offers, and offers
 * that can be redeemed only in stores.
 */
export const isOfferedOnline = (offer?: Partial<Offer>): boolean =>
  offer?.status !== EOfferStatuses.INACTIVE && !offer?.isRedeemableInStoreOnly;

/** True if the offer can be used only at certain hours, and `use.time` is outside of them. */
export const isOutsideOfferHours = (offer: OfferTimes | null | undefined, use: OfferUse): boolean =>
  !!offer?.redemptionTimeRanges?.length && !checkOfferRedemptionTimeRangeAvailability(offer, use, use.time);

/**
 * Returns the time at which an offer that is outside of its hours can be used again, such as "7:00 PM" or "Thursday,
 * 11:00 AM".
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
