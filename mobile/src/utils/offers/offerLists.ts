import { isAutoDiscount, type Offer } from '@corvane/core';
import { isOfferUsable } from './usableOffers';

const endOf = ({ endDateTime = '' }: Pick<Offer, 'endDateTime'>) => Date.parse(endDateTime) || Number.POSITIVE_INFINITY;

/** Returns a sorted copy, with the offer that ends first at the beginning, and offers without an end last. */
export const sortOffersByEndDate = <Item extends Pick<Offer, 'endDateTime'>>(offers: readonly Item[] = []): Item[] =>
  [...offers].sort((a, b) => endOf(a) - endOf(b) || 0);

/**
 * Returns the offers to show to the customer. Leaves out automatic discounts, and offers that have ended or were used.
 */
export const getDisplayedOffers = (offers: readonly Offer[] = [], timeZone?: string): Offer[] =>
  offers.filter((offer) => isOfferUsable(offer, timeZone) && !isAutoDiscount(offer));

export const isValidAtAllStores = ({ locationRestrictions, isRedeemableOnline, isRedeemableInStore }: Offer) =>
  locationRestrictions?.isAllLocations && (isRedeemableOnline || isRedeemableInStore);

/** Returns the offers from `getDisplayedOffers` that are valid at every store. */
export const getNationalRewards = (offers: readonly Offer[] = [], timeZone?: string): Offer[] =>
  getDisplayedOffers(offers, timeZone).filter(isValidAtAllStores);
