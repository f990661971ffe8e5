import type { Offer } from '../../domain/records/offer';

type Restricted = Pick<Offer, 'locationRestrictions'>;

/** For the old order system. For the new system (`newOMSMigrationFlagEnabled`), use `doesOfferApplyAtStore`. */
export function checkIsRewardAvailable(offer: Restricted | null | undefined, storeId?: string): boolean {
  const { isAllLocations, locations } = offer?.locationRestrictions ?? {};
  return !!isAllLocations || !!locations?.some(({ id }) => id === storeId);
}

/** An offer for all stores has `isAllLocations: true`. An offer without `locationRestrictions` applies nowhere. */
export function doesOfferApplyAtStore(offer: Restricted, storeId?: string): boolean {
  const { isAllLocations, exclusion } = offer.locationRestrictions ?? {};
  // If `exclusion` is true, the offer applies everywhere except at its `locations`.
  return !!isAllLocations || checkIsRewardAvailable(offer, storeId) !== !!exclusion;
}

export const filterOffersByStoreId = <T extends Restricted>(offers: readonly T[] | undefined, storeId?: string): T[] =>
  (offers ?? []).filter((offer) => doesOfferApplyAtStore(offer, storeId));
