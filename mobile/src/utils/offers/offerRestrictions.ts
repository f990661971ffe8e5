import { doesOfferApplyAtStore, isInTimeRange, type Offer, type StoreInfo } from '@corvane/core';

export const isDeepLinkOfferLocationApplicable = (
  offer?: Pick<Offer, 'locationRestrictions'> | null,
  storeId?: string,
): boolean => !!offer && doesOfferApplyAtStore(offer, storeId);

/** Whether the offer may be redeemed at that time, or else now, in the store's zone; null when there is nothing to judge by. */
export const checkOfferRedemptionTimeRangeAvailability = (
  offer?: Pick<Offer, 'redemptionTimeRanges'> | null,
  store?: Pick<StoreInfo, 'storeTimezone'> | null,
  time?: number,
): boolean | null =>
  offer?.redemptionTimeRanges && store ? isInTimeRange(offer.redemptionTimeRanges, store.storeTimezone, time) : null;
