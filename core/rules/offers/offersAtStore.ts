import type { Offer } from '../../domain/records/offer';

type Restricted = Pick<Offer, 'locationRestrictions'>;

/**
 * True if the offer applies at this store in the old order system. The new order system (`newOMSMigrationFlagEnabled`)
 * lets offers exclude stores, so use `doesOfferApplyAtStore` for that system.
 */
export function checkIsRewardAvailable(offer: Restricted | null | undefined, storeId?: string): boolean {
  const { isAllLocations, locations } = offer?.locationRestrictions ?? {};
  return !!isAllLocations || !!locations?.some(({ id }) => id === storeId);
}

/**
 * True if the offer applies at this store. An offer for all stores has `isAllLocations: true`. So an offer without
 * `locationRestrictions` applies nowhere.
 */
export function doesOfferApplyAtStore(offer: Restricted, storeId?: string): boolean {
  const { isAllLocations, exclusion } = offer.locationRestrictions ?? {};
  // If `exclusion` is true, the offer applies everywhere except at its `locations`. So reverse the result of
  // `checkIsRewardAvailable`.
  return !!isAllLocations || checkIsRewardAvailable(offer, storeId) !== !!exclusion;
}

export const filterOffersByStoreId = <T extends Restricted>(offers: readonly T[] | undefined, storeId?: string): T[] =>
  (offers ?? []).filter((offer) => doesOfferApplyAtStore(offer, storeId));
