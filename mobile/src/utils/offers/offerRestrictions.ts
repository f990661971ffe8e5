import { doesOfferApplyAtStore, isInTimeRange, type Offer, type StoreInfo } from '@corvane/core';

/** Despite the name, works for all offers, not only for those from deep links. */
export const isDeepLinkOfferLocationApplicable = (
  offer?: Pick<Offer, 'locationRestrictions'> | null,
  storeId?: string,
): boolean => !!offer && doesOfferApplyAtStore(offer, storeId);

/** False if `redemptionTimeRanges` is an empty list, and `null` if this list or the store is missing. */
export const checkOfferRedemptionTimeRangeAvailability = (
  offer?: Pick<Offer, 'redemptionTimeRanges'> | null,
  store?: Pick<StoreInfo, 'storeTimezone'> | null,
  time?: number,
): boolean | null =>
  offer?.redemptionTimeRanges && store ? isInTimeRange(offer.redemptionTimeRanges, store.storeTimezone, time) : null;
