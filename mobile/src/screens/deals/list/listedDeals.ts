/*
 * Narrows offers to those that pass both `filteredDeal` and `isOfferUsable`, and keeps their
 * order.
 */
import type { InstoreRedemptionOffer, Offer } from '@corvane/core';
import { filteredDeal } from '../../../hooks/deals/filteredDeal';
import { isOfferUsable } from '../../../utils/offers/usableOffers';

/**
 * `filteredDeal` gets the whole object, `isOfferUsable` just the time zone.
 */
type Circumstances = { code?: InstoreRedemptionOffer; isInstoreOn: boolean; timeZone?: string; now: number };

/** The offers that can still be redeemed. */
export const listedDeals = (offers: readonly Offer[], circumstances: Circumstances): Offer[] =>
  offers.filter((offer) => filteredDeal(offer, circumstances) && isOfferUsable(offer, circumstances.timeZone));
