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

/** `time` is when the customer wants to use the offer, by default now. */
type OfferUse = Pick<StoreInfo, 'storeTimezone'> & { time?: number };

/** Also true for a used offer. The back end can still return offers that have ended. */
export const hasOfferEnded = (offer: OfferTimes | null | undefined, timeZone?: string): boolean =>
  isPastDeal(offer, timeZone || DEFAULT_TIMEZONE);

/** Ignores the hours at which the offer is valid. */
export const isOfferUsable = (offer: OfferTimes | null | undefined, timeZone?: string): boolean =>
  !hasOfferEnded(offer, timeZone) && !startsLater(offer ?? {}, timeZone || DEFAULT_TIMEZONE);

/** Doesn't check whether the offer has ended. */
export const isOfferedOnline = (offer?: Partial<Offer>): boolean =>
  offer?.status !== EOfferStatuses.INACTIVE && !offer?.isRedeemableInStoreOnly;

/** Also true if the offer starts on a later day. */
export function isOutsideOfferHours(offer: OfferTimes | null | undefined, use: OfferUse): boolean {
  if (!offer) return false;
  if (startsLater(offer, use.storeTimezone)) return true;
  return !!offer.redemptionTimeRanges?.length && !checkOfferRedemptionTimeRangeAvailability(offer, use, use.time);
}

/** For example, "Thursday, 11:00 AM". `undefined` if the offer can be used at `use.time`, or never again. */
export function nextOfferTimeText(offer: OfferTimes | null | undefined, use: OfferUse): string | undefined {
  const next =
    offer && isOutsideOfferHours(offer, use) ? getStartOfUsableHours(offer, use.storeTimezone, use.time) : undefined;
  const now = inZone(Date.now(), next?.zoneName);
  if (next?.hasSame(now, 'day')) return next.toFormat(TIME_FORMAT);
  return next?.toFormat(next < now.plus({ weeks: 1 }) ? `cccc, ${TIME_FORMAT}` : MONTH_WITH_DAY);
}

/** Also true if the offer expires before its next valid hours. */
export const isOfferOver = (offer: OfferTimes | null | undefined, use: OfferUse): boolean =>
  hasOfferEnded(offer, use.storeTimezone) || (isOutsideOfferHours(offer, use) && !nextOfferTimeText(offer, use));

/** Says that the deal has ended, or when it can be used. */
export function unusableDealText(deal: Partial<Offer>, timeZone?: string): string {
  const storeTimezone = timeZone || DEFAULT_TIMEZONE;
  const time = hasOfferEnded(deal, storeTimezone) ? undefined : nextOfferTimeText(deal, { storeTimezone });
  return time ? t('bag.dealAlert.notYet', { time }) : t('deals.hasEnded', { name: deal.name });
}
