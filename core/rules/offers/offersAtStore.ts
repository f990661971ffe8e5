import type { Offer } from '../../domain/records/offer';

type Restricted = Pick<Offer, 'locationRestrictions'>;

/** Whether the offer is for all stores or lists this one, even if the list is one of exclusions. */
export function checkIsRewardAvailable(offer: Restricted | null | undefined, storeId?: string): boolean {
  const { isAllLocations, locations } = offer?.locationRestrictions ?? {};
  return !!isAllLocations || !!locations?.some(({ id }) => id === storeId);
}

/** An offer without any restriction record applies nowhere. */
export function doesOfferApplyAtStore(offer: Restricted, storeId?: string): boolean {
  const { isAllLocations, exclusion } = offer.locationRestrictions ?? {};
  return !!isAllLocations || checkIsRewardAvailable(offer, storeId) !== !!exclusion;
}

export const filterOffersByStoreId = <T extends Restricted>(offers: readonly T[] | undefined, storeId?: string): T[] =>
  (offers ?? []).filter((offer) => doesOfferApplyAtStore(offer, storeId));
