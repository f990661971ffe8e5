import {
  coreSelect,
  deriveEachMinute,
  isTimeBefore,
  memoizeByArguments,
  type Offer,
  type RootState,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { DEFAULT_TIMEZONE } from '../../config/constants/time';
import {
  BRANDS_WITH_AUTO_DISCOUNTS,
  BRANDS_WITH_COMBO_ITEMS_IN_DEALS,
  BRANDS_WITH_DISCOUNT_CALCULATION_OFFLINE,
  BRANDS_WITH_REWARD_SUGGESTIONS_FOR_CHILD_ITEMS,
  END_DATE_SORTED_AUTOSUGGESTION_OFFERS_BRANDS,
} from '../../config/features/offers';
import { sortOffersByEndDate } from '../../utils/offers/offerLists';
import { isOfferedOnline, isOfferOver, isOfferUsable, isOutsideOfferHours } from '../../utils/offers/usableOffers';
import { flatValidBagItems, flatValidBagItemsWithoutChildItems } from './bagLines';
import { chosenTime } from './checkout';
import { nationalRewards, offersSelectorWithOMSFeatureToggler } from './user';

const { user } = coreSelect;

/**
 * Where and for when the customer would use an offer. Its hours go by the same time as the brand's happy hours: by that of
 * the order or, where the back end discounts by itself, by the present.
 */
export const offerTimeContext = deriveEachMinute([user.storeTimezone, chosenTime], (zone, { status, time }) => {
  const isForLater = status === 'scheduled' && !isBrandIn(BRANDS_WITH_AUTO_DISCOUNTS);
  return { storeTimezone: zone || DEFAULT_TIMEZONE, time: isForLater ? Date.parse(time) : undefined };
});

/** Which of the customer's offers hold at this hour, automatic discounts included. Those without hours don't count. */
export const offerIdsWithinHours = deriveEachMinute([user.yourRewardsOffers, offerTimeContext], (offers, use): string =>
  offers
    .filter((offer) => offer.redemptionTimeRanges?.length && !isOutsideOfferHours(offer, use))
    .map(({ id }) => id)
    .join(),
);

/** ZAQ's pricing then looks for the customer's best offer, and so decides about the code, too. */
export const requestsBestOffer = (state: RootState) =>
  isBrandIn(BRAND_IDS.ZAQ) && !!coreSelect.bag.appliedPromoCode(state);

const usableOffersAt = memoizeByArguments((storeId?: string) =>
  deriveEachMinute(
    [
      storeId ? offersSelectorWithOMSFeatureToggler(storeId) : nationalRewards,
      user.storeTimezone,
      coreSelect.bag.appliedPromoCode,
    ],
    // The newer order system lists an applied promo code among the customer's offers.
    (offers, timeZone, promoCode) =>
      offers.filter((offer) => offer.id !== promoCode?.id && isOfferUsable(offer, timeZone)),
  ),
);

/** The offers of the chosen restaurant, or else those valid everywhere, that have not ended and were not used. */
export const usableOffers = (state: RootState) => usableOffersAt(user.storeId(state))(state);

/** The offers that the bag may propose, in the order in which it tries them. Pricing refuses one outside its hours. */
export const suggestibleOffers = memoizeByArguments((storeId?: string) =>
  deriveEachMinute([usableOffersAt(storeId), offerTimeContext], (offers, use) => {
    const online = offers.filter((offer) => isOfferedOnline(offer) && !isOutsideOfferHours(offer, use));
    return isBrandIn(END_DATE_SORTED_AUTOSUGGESTION_OFFERS_BRANDS) ? sortOffersByEndDate(online) : online;
  }),
);

/** One product id for each unit that counts towards a suggestion. */
export const productIdsForSuggestions = (state: RootState) =>
  isBrandIn(BRANDS_WITH_REWARD_SUGGESTIONS_FOR_CHILD_ITEMS)
    ? flatValidBagItems(state)
    : flatValidBagItemsWithoutChildItems(state);

/** One product id for each unit that counts towards a deal in the bag. */
export const productIdsForDeals = (state: RootState) =>
  coreSelect.remoteConfig.newOMSMigrationFlagEnabled(state) && isBrandIn(BRANDS_WITH_COMBO_ITEMS_IN_DEALS)
    ? flatValidBagItems(state)
    : flatValidBagItemsWithoutChildItems(state);

/** The back end then prices every change of the bag, with or without an offer, and the store's listeners ask it. */
export const hasAutomaticDiscounts = (state: RootState) =>
  isBrandIn(BRANDS_WITH_AUTO_DISCOUNTS) && coreSelect.remoteConfig.newOMSMigrationFlagEnabled(state);

/** Under the older order system such a brand's phones work the discount out by themselves. */
export const isDiscountCalculatedByApp = (state: RootState) =>
  isBrandIn(BRANDS_WITH_DISCOUNT_CALCULATION_OFFLINE) && !coreSelect.remoteConfig.newOMSMigrationFlagEnabled(state);

export const hasPromoCodeEnded = (state: RootState) =>
  coreSelect.bag.isPromoCodeApplied(state) &&
  isOfferOver(coreSelect.bag.appliedPromoCode(state), offerTimeContext(state));

export const hasAppliedOffer = (state: RootState) => coreSelect.bag.appliedDiscounts(state).length > 0;

const isOffer = (offer: Partial<Offer>): offer is Offer => offer.id !== undefined;

/** The customer's offer with this id, or else the applied promo code. */
export const dealById =
  (id?: string) =>
  (state: RootState): Offer | undefined => {
    const offer = user.offerById(id)(state);
    return isOffer(offer) ? offer : coreSelect.bag.appliedPromoCode(state);
  };

/**
 * Whether a deal's end has passed by the minute. It may still hold, because some ends are written as midnight of the last
 * day. But if the back end takes nothing off for it, this is why.
 */
export const isDealPastEnd = (state: RootState, id?: string): boolean =>
  isTimeBefore(dealById(id)(state)?.endDateTime, Date.now(), user.storeTimezone(state));
