import { doesOfferApplyAtStore, isInTimeRange, type Offer, type StoreInfo } from '@corvane/core';

/** True if the offer is valid at this store. */
export const isDeepLinkOfferLocationApplicable = (
  offer?: Pick<Offer, 'locationRestrictions'> | null,
  storeId?: string,
): boolean => !!offer && doesOfferApplyAtStore(offer, storeId);

/** True if the offer can be redeemed at `time` (by default now). Returns `null` without a store or redemption hours. */
export const checkOfferRedemptionTimeRangeAvailability = (
  offer?: Pick<Offer, 'redemptionTimeRanges'> | null,
  store?: Pick<StoreInfo, 'storeTimezone'> | null,
  time?: number,
): boolean | null =>
  offer?.redemptionTimeRanges && store ? isInTimeRange(offer.redemptionTimeRanges, store.storeTimezone, time) : null;
