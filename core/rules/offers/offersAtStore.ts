import type { Offer } from '../../domain/records/offer';

type Restricted = Pick<Offer, 'locationRestrictions'>;

/**
 * True if the offer applies everywhere, or if its list of stores contains this store. This is right only for the old
 * order system. Otherwise, use `doesOfferApplyAtStore`, because an offer can also list the stores where it doesn't
 * apply.
 */
export function checkIsRewardAvailable(offer: Restricted | null | undefined, storeId?: string): boolean {
  const { isAllLocations, locations } = offer?.locationRestrictions ?? {};
  return !!isAllLocations || !!locations?.some(({ id }) => id === storeId);
}

/** True if the offer applies at this store. An offer without `locationRestrictions` applies nowhere. */
export function doesOfferApplyAtStore(offer: Restricted, storeId?: string): boolean {
  const { isAllLocations, exclusion } = offer.locationRestrictions ?? {};
  // If `exclusion` is true, the offer applies everywhere except at its `locations`. So reverse the result of
  // `checkIsRewardAvailable`.
  return !!isAllLocations || checkIsRewardAvailable(offer, storeId) !== !!exclusion;
}

/** Returns the offers that apply at the store with this id. */
export const filterOffersByStoreId = <T extends Restricted>(offers: readonly T[] | undefined, storeId?: string): T[] =>
  (offers ?? []).filter((offer) => doesOfferApplyAtStore(offer, storeId));
