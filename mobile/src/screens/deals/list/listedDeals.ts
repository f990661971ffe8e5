import { type InstoreRedemptionOffer, inZone, type Offer } from '@corvane/core';
import { DateTime } from 'luxon';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_THAT_USE_DISPLAY_TIME_FOR_OFFERS } from '../../../config/features/offers';
import { filteredDeal } from '../../../hooks/deals/filteredDeal';

type Circumstances = { code?: InstoreRedemptionOffer; isInstoreOn: boolean; timeZone?: string; now: number };

/** "2026-07-04", or nothing for an offer that never ends. */
function lastDayOf({ displayExpirationDate = '', endDateTime }: Offer) {
  const shown = isBrandIn(BRANDS_THAT_USE_DISPLAY_TIME_FOR_OFFERS) ? displayExpirationDate : '';
  return DateTime.fromFormat(shown, 'MM/dd/yyyy').toISODate() ?? endDateTime?.slice(0, 10);
}

/** The offers that can still be redeemed. One lasts through its last day, in the restaurant's zone or else the phone's. */
export function listedDeals(offers: readonly Offer[], circumstances: Circumstances): Offer[] {
  const today = inZone(circumstances.now, circumstances.timeZone).toISODate() ?? '';
  return offers.filter(
    (offer) => filteredDeal(offer, circumstances) && !offer.redemptionDate && today <= (lastDayOf(offer) ?? today),
  );
}
