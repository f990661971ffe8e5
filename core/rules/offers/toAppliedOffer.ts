import type { AppliedOffer, Offer } from '../../domain/records/offer';

/** For the bag's `appliedDiscounts`. */
export const toAppliedOffer = (offer: Offer): AppliedOffer => ({
  id: offer.id,
  userOfferId: offer.userOfferId,
  name: offer.name,
  writtenName: offer.writtenName,
  endDate: offer.endDateTime,
  type: offer.type,
  image: offer.imageUrl,
  applicability: offer.applicability,
  locationRestrictions: offer.locationRestrictions,
  posDiscountId: offer.posDiscountId,
  isCheckLevel: offer.isCheckLevel,
});
