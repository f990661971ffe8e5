import { isAutoDiscount, type Offer } from '@corvane/core';
import { isOfferUsable } from './usableOffers';

const endOf = ({ endDateTime = '' }: Pick<Offer, 'endDateTime'>) => Date.parse(endDateTime) || Number.POSITIVE_INFINITY;

/** Offers without an end come last. */
export const sortOffersByEndDate = <Item extends Pick<Offer, 'endDateTime'>>(offers: readonly Item[] = []): Item[] =>
  [...offers].sort((a, b) => endOf(a) - endOf(b) || 0);

/** Leaves out automatic discounts, and offers that were used, have ended or start later. */
export const getDisplayedOffers = (offers: readonly Offer[] = [], timeZone?: string): Offer[] =>
  offers.filter((offer) => isOfferUsable(offer, timeZone) && !isAutoDiscount(offer));

export const isValidAtAllStores = ({ locationRestrictions, isRedeemableOnline, isRedeemableInStore }: Offer) =>
  locationRestrictions?.isAllLocations && (isRedeemableOnline || isRedeemableInStore);

export const getNationalRewards = (offers: readonly Offer[] = [], timeZone?: string): Offer[] =>
  getDisplayedOffers(offers, timeZone).filter(isValidAtAllStores);
