import { doesOfferApplyAtStore, isInTimeRange, type Offer, type StoreInfo } from '@corvane/core';

/** True if the offer is valid at this store. Works for all offers, not only for offers from deep links. */
export const isDeepLinkOfferLocationApplicable = (
  offer?: Pick<Offer, 'locationRestrictions'> | null,
  storeId?: string,
): boolean => !!offer && doesOfferApplyAtStore(offer, storeId);

/**
 * True if `time` is within the offer's `redemptionTimeRanges`. False if this list is empty, and `null` if the list or
 * the store is missing.
 */
export const checkOfferRedemptionTimeRangeAvailability = (
  offer?: Pick<Offer, 'redemptionTimeRanges'> | null,
  store?: Pick<StoreInfo, 'storeTimezone'> | null,
  time?: number,
): boolean | null =>
  offer?.redemptionTimeRanges && store ? isInTimeRange(offer.redemptionTimeRanges, store.storeTimezone, time) : null;
