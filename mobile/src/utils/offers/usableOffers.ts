import {
  EOfferStatuses,
  getStartOfUsableHours,
  inZone,
  isPastDeal,
  type Offer,
  type OfferTimes,
  type StoreInfo,
  startsLater,
} from '@corvane/core';
import { MONTH_WITH_DAY } from '../../config/constants/dateFormats';
import { DEFAULT_TIMEZONE, TIME_FORMAT } from '../../config/constants/time';
import { t } from '../../locales/t';
import { checkOfferRedemptionTimeRangeAvailability } from './offerRestrictions';

/** The store's time zone, and the time at which the offer is to be used (by default now). */
type OfferUse = Pick<StoreInfo, 'storeTimezone'> & { time?: number };

/** True if the offer was already used, or if its last day is over. The back end can still return such offers. */
export const hasOfferEnded = (offer: OfferTimes | null | undefined, timeZone?: string): boolean =>
  isPastDeal(offer, timeZone || DEFAULT_TIMEZONE);

/** False if the offer has ended, was already used, or starts later. Ignores its hours. */
export const isOfferUsable = (offer: OfferTimes | null | undefined, timeZone?: string): boolean =>
  !hasOfferEnded(offer, timeZone) && !startsLater(offer ?? {}, timeZone || DEFAULT_TIMEZONE);

/** False if the offer is inactive, or can be redeemed only in stores. Doesn't check whether the offer has ended. */
export const isOfferedOnline = (offer?: Partial<Offer>): boolean =>
  offer?.status !== EOfferStatuses.INACTIVE && !offer?.isRedeemableInStoreOnly;

/** True if the offer starts later, or if the customer wants to use it outside its hours. */
export function isOutsideOfferHours(offer: OfferTimes | null | undefined, use: OfferUse): boolean {
  if (!offer) return false;
  if (startsLater(offer, use.storeTimezone)) return true;
  return !!offer.redemptionTimeRanges?.length && !checkOfferRedemptionTimeRangeAvailability(offer, use, use.time);
}

/**
 * Returns when the offer can be used, such as "Thursday, 11:00 AM". Returns `undefined` if it can be used at
 * `use.time`, or never again.
 */
export function nextOfferTimeText(offer: OfferTimes | null | undefined, use: OfferUse): string | undefined {
  const next =
    offer && isOutsideOfferHours(offer, use) ? getStartOfUsableHours(offer, use.storeTimezone, use.time) : undefined;
  const now = inZone(Date.now(), next?.zoneName);
  if (next?.hasSame(now, 'day')) return next.toFormat(TIME_FORMAT);
  return next?.toFormat(next < now.plus({ weeks: 1 }) ? `cccc, ${TIME_FORMAT}` : MONTH_WITH_DAY);
}

/** True if the offer was redeemed or has expired. Also true if it will expire before its next valid hours. */
export const isOfferOver = (offer: OfferTimes | null | undefined, use: OfferUse): boolean =>
  hasOfferEnded(offer, use.storeTimezone) || (isOutsideOfferHours(offer, use) && !nextOfferTimeText(offer, use));

/** Says that an unusable deal has ended, or when it starts. */
export function unusableDealText(deal: Partial<Offer>, storeTimezone = DEFAULT_TIMEZONE): string {
  const time = hasOfferEnded(deal, storeTimezone) ? undefined : nextOfferTimeText(deal, { storeTimezone });
  return time ? t('bag.dealAlert.notYet', { time }) : t('deals.hasEnded', { name: deal.name });
}
