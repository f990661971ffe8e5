import {
  coreSelect,
  deriveEachMinute,
  hasEndTimePassed,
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
 * The time at which offers must be valid, and the restaurant's time zone. If `time` is `undefined`, offers must be
 * valid now.
 */
export const offerTimeContext = deriveEachMinute([user.storeTimezone, chosenTime], (zone, { status, time }) => {
  // For brands with automatic discounts, the time of ordering counts, not the pickup time. So offers must be valid now.
  const isForLater = status === 'scheduled' && !isBrandIn(BRANDS_WITH_AUTO_DISCOUNTS);
  return { storeTimezone: zone || DEFAULT_TIMEZONE, time: isForLater ? Date.parse(time) : undefined };
});

/**
 * A string that changes when an offer with limited hours becomes valid or invalid. The discount must then be refreshed.
 */
export const offerIdsWithinHours = deriveEachMinute([user.yourRewardsOffers, offerTimeContext], (offers, use): string =>
  offers
    .filter((offer) => offer.redemptionTimeRanges?.length && !isOutsideOfferHours(offer, use))
    .map(({ id }) => id)
    .join(),
);

/**
 * True at ZAQ if the bag has a promo code. The back end then checks the code, and chooses the order's best discount.
 */
export const requestsBestOffer = (state: RootState) =>
  isBrandIn(BRAND_IDS.ZAQ) && !!coreSelect.bag.appliedPromoCode(state);

const usableOffersAt = memoizeByArguments((storeId?: string) =>
  deriveEachMinute(
    [
      storeId ? offersSelectorWithOMSFeatureToggler(storeId) : nationalRewards,
      user.storeTimezone,
      coreSelect.bag.appliedPromoCode,
    ],
    // Leave out the applied promo code, because the customer is already using it. The new order management system (OMS)
    // also lists it as an offer.
    (offers, timeZone, promoCode) =>
      offers.filter((offer) => offer.id !== promoCode?.id && isOfferUsable(offer, timeZone)),
  ),
);

/**
 * The offers that the customer can still use. If no restaurant is chosen, these are only the offers that are valid
 * everywhere.
 */
export const usableOffers = (state: RootState) => usableOffersAt(user.storeId(state))(state);

/**
 * Returns a selector for the offers that the bag may suggest. Leaves out offers outside their hours, because the back
 * end would reject them.
 */
export const suggestibleOffers = memoizeByArguments((storeId?: string) =>
  deriveEachMinute([usableOffersAt(storeId), offerTimeContext], (offers, use) => {
    const online = offers.filter((offer) => isOfferedOnline(offer) && !isOutsideOfferHours(offer, use));
    return isBrandIn(END_DATE_SORTED_AUTOSUGGESTION_OFFERS_BRANDS) ? sortOffersByEndDate(online) : online;
  }),
);

/** Product ids from the bag, for finding a deal to suggest. A product with two units is listed twice. */
export const productIdsForSuggestions = (state: RootState) =>
  isBrandIn(BRANDS_WITH_REWARD_SUGGESTIONS_FOR_CHILD_ITEMS)
    ? flatValidBagItems(state)
    : flatValidBagItemsWithoutChildItems(state);

/**
 * The ids of the bag's products, to check whether the bag meets a deal's conditions. A product with two units is listed
 * twice.
 */
export const productIdsForDeals = (state: RootState) =>
  coreSelect.remoteConfig.newOMSMigrationFlagEnabled(state) && isBrandIn(BRANDS_WITH_COMBO_ITEMS_IN_DEALS)
    ? flatValidBagItems(state)
    : flatValidBagItemsWithoutChildItems(state);

/**
 * True if the back end gives some discounts without a deal or promo code. The app then requests discounts when the bag
 * changes.
 */
export const hasAutomaticDiscounts = (state: RootState) =>
  isBrandIn(BRANDS_WITH_AUTO_DISCOUNTS) && coreSelect.remoteConfig.newOMSMigrationFlagEnabled(state);

/**
 * True if the app calculates the discount itself. Some brands need this until they use the new order management system
 * (OMS).
 */
export const isDiscountCalculatedByApp = (state: RootState) =>
  isBrandIn(BRANDS_WITH_DISCOUNT_CALCULATION_OFFLINE) && !coreSelect.remoteConfig.newOMSMigrationFlagEnabled(state);

/**
 * True if the applied promo code can't be used any more. False for codes that customers enter at ZAQ, because
 * `isPromoCodeApplied` ignores them.
 */
export const hasPromoCodeEnded = (state: RootState) =>
  coreSelect.bag.isPromoCodeApplied(state) &&
  isOfferOver(coreSelect.bag.appliedPromoCode(state), offerTimeContext(state));

/**
 * True if a deal or promo code is applied to the bag. At ZAQ, codes that customers enter don't count, because
 * `appliedDiscounts` doesn't contain them.
 */
export const hasAppliedOffer = (state: RootState) => coreSelect.bag.appliedDiscounts(state).length > 0;

const isOffer = (offer: Partial<Offer>): offer is Offer => offer.id !== undefined;

/**
 * Returns the customer's offer with this id, or else the bag's promo code. The code can have another id, so compare the
 * ids if you need exactly this offer.
 */
export const dealById =
  (id?: string) =>
  (state: RootState): Offer | undefined => {
    const offer = user.offerById(id)(state);
    // Check the promo code separately, because it isn't always among the customer's offers.
    return isOffer(offer) ? offer : coreSelect.bag.appliedPromoCode(state);
  };

/**
 * True if the customer's offer with this id has passed its end time. Without such an offer, checks the bag's promo
 * code.
 */
export const hasDealEndTimePassed = (state: RootState, id?: string): boolean =>
  hasEndTimePassed(dealById(id)(state) ?? {}, user.storeTimezone(state));
