import { doesOfferApplyAtStore, isInTimeRange, type Offer, type StoreInfo } from '@corvane/core';

/** True if the offer is valid at this store. */
export const isDeepLinkOfferLocationApplicable = (
  offer?: Pick<Offer, 'locationRestrictions'> | null,
  storeId?: string,
): boolean => !!offer && doesOfferApplyAtStore(offer, storeId);

/**
 * True if `time` is within the offer's hours, and false for an empty list. Returns `null` if the hours or the store is
 * missing.
 */
export const checkOfferRedemptionTimeRangeAvailability = (
  offer?: Pick<Offer, 'redemptionTimeRanges'> | null,
  store?: Pick<StoreInfo, 'storeTimezone'> | null,
  time?: number,
): boolean | null =>
  offer?.redemptionTimeRanges && store ? isInTimeRange(offer.redemptionTimeRanges, store.storeTimezone, time) : null;
