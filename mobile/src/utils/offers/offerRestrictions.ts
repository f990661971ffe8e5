import { isAutoDiscountActive, type Offer, type StoreInfo } from '@corvane/core';

export function isDeepLinkOfferLocationApplicable(
  offer?: Pick<Offer, 'locationRestrictions'> | null,
  storeId?: string,
): boolean {
  const { isAllLocations, locations, exclusion } = offer?.locationRestrictions ?? {};
  if (isAllLocations) return true;
  const isListed = !!locations?.some(({ id }) => id === storeId);
  return exclusion ? !isListed : isListed;
}

/** Whether the offer may be redeemed at this hour in the store's zone; null when there is nothing to judge by. */
export function checkOfferRedemptionTimeRangeAvailability(
  offer?: Pick<Offer, 'redemptionTimeRanges'> | null,
  store?: Pick<StoreInfo, 'storeTimezone'> | null,
): boolean | null {
  if (!offer?.redemptionTimeRanges || !store) return null;
  const locationHours = offer.redemptionTimeRanges.map(({ weekday, startTime, endTime }) => ({
    dayOfWeek: weekday,
    openTime: startTime,
    closeTime: endTime,
  }));
  return isAutoDiscountActive({ storeTimezone: store.storeTimezone, locationHours });
}
