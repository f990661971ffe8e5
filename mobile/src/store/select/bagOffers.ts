import { coreSelect, derive, deriveEachMinute, type Offer, perArgument, type RootState } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import {
  BRANDS_WITH_AUTO_DISCOUNTS,
  BRANDS_WITH_DISCOUNT_CALCULATION_OFFLINE,
  BRANDS_WITH_REWARD_SUGGESTIONS_FOR_CHILD_ITEMS,
  END_DATE_SORTED_AUTOSUGGESTION_OFFERS_BRANDS,
} from '../../config/features/offers';
import { sortOffersByEndDate } from '../../utils/offers/offerLists';
import { hasOfferEnded, isOfferUsable } from '../../utils/offers/usableOffers';
import { flatValidBagItems, flatValidBagItemsWithoutChildItems } from './bagLines';
import { nationalRewards, offersSelectorWithOMSFeatureToggler } from './user';

const { user } = coreSelect;

const usableOffersAt = perArgument((storeId?: string) =>
  deriveEachMinute(
    [storeId ? offersSelectorWithOMSFeatureToggler(storeId) : nationalRewards, user.storeTimezone],
    (offers, timeZone) => offers.filter((offer) => isOfferUsable(offer, timeZone)),
  ),
);

/** The offers of the chosen restaurant, or else those valid everywhere, that have not ended and were not used. */
export const usableOffers = (state: RootState) => usableOffersAt(user.storeId(state))(state);

/** The offers that the bag may propose, in the order in which it tries them. Pricing refuses one for the counter only. */
export const suggestibleOffers = perArgument((storeId?: string) =>
  derive([usableOffersAt(storeId)], (offers) => {
    const online = offers.filter(({ isRedeemableInStoreOnly }) => !isRedeemableInStoreOnly);
    return isBrandIn(END_DATE_SORTED_AUTOSUGGESTION_OFFERS_BRANDS) ? sortOffersByEndDate(online) : online;
  }),
);

/** One product id for each unit that counts towards a suggestion. */
export const suggestibleUnits = (state: RootState) =>
  isBrandIn(BRANDS_WITH_REWARD_SUGGESTIONS_FOR_CHILD_ITEMS)
    ? flatValidBagItems(state)
    : flatValidBagItemsWithoutChildItems(state);

/** The back end then prices every change of the bag, with or without an offer, and the store's listeners ask it. */
export const isDiscountAutomatic = (state: RootState) =>
  isBrandIn(BRANDS_WITH_AUTO_DISCOUNTS) && coreSelect.remoteConfig.newOMSMigrationFlagEnabled(state);

/** Under the older order system such a brand's phones work the discount out by themselves. */
export const isDiscountWorkedOutOnPhone = (state: RootState) =>
  isBrandIn(BRANDS_WITH_DISCOUNT_CALCULATION_OFFLINE) && !coreSelect.remoteConfig.newOMSMigrationFlagEnabled(state);

export const hasPromoCodeEnded = (state: RootState) =>
  coreSelect.bag.isPromoCodeApplied(state) &&
  hasOfferEnded(coreSelect.bag.appliedPromoCode(state), user.storeTimezone(state));

export const hasAppliedOffer = (state: RootState) => coreSelect.bag.appliedDiscounts(state).length > 0;

const isOffer = (offer: Partial<Offer>): offer is Offer => offer.id !== undefined;

/** The customer's offer with this id, or else the applied promo code. */
export const dealById =
  (id?: string) =>
  (state: RootState): Offer | undefined => {
    const offer = user.offerById(id)(state);
    return isOffer(offer) ? offer : coreSelect.bag.appliedPromoCode(state);
  };
