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
import { orderTime } from './checkout';
import { nationalRewards, offersSelectorWithOMSFeatureToggler } from './user';

const { user } = coreSelect;

/** The time at which offers must be valid. If `time` is `undefined`, this is now. */
export const offerTimeContext = deriveEachMinute([user.storeTimezone, orderTime], (zone, { status, time }) => {
  // For brands with automatic discounts, the time of ordering counts, not the pickup time.
  const isForLater = status === 'scheduled' && !isBrandIn(BRANDS_WITH_AUTO_DISCOUNTS);
  return { storeTimezone: zone || DEFAULT_TIMEZONE, time: isForLater ? Date.parse(time) : undefined };
});

/** The discount must be refreshed if this string changes, because an offer has become valid or invalid. */
export const offerIdsWithinHours = deriveEachMinute([user.yourRewardsOffers, offerTimeContext], (offers, use): string =>
  offers
    .filter((offer) => offer.redemptionTimeRanges?.length && !isOutsideOfferHours(offer, use))
    .map(({ id }) => id)
    .join(),
);

/** At ZAQ, the back end checks a promo code, and chooses the order's best discount. */
export const requestsBestOffer = (state: RootState) =>
  isBrandIn(BRAND_IDS.ZAQ) && !!coreSelect.bag.appliedPromoCode(state);

const usableOffersAt = memoizeByArguments((storeId?: string) =>
  deriveEachMinute(
    [
      storeId ? offersSelectorWithOMSFeatureToggler(storeId) : nationalRewards,
      user.storeTimezone,
      coreSelect.bag.appliedPromoCode,
    ],
    // The new order management system (OMS) also lists the applied promo code as an offer.
    (offers, timeZone, promoCode) =>
      offers.filter((offer) => offer.id !== promoCode?.id && isOfferUsable(offer, timeZone)),
  ),
);

/** If no restaurant is chosen, only offers that are valid everywhere. */
export const usableOffers = (state: RootState) => usableOffersAt(user.storeId(state))(state);

/** Leaves out offers outside their hours, because the back end would reject them. */
export const suggestibleOffers = memoizeByArguments((storeId?: string) =>
  deriveEachMinute([usableOffersAt(storeId), offerTimeContext], (offers, use) => {
    const online = offers.filter((offer) => isOfferedOnline(offer) && !isOutsideOfferHours(offer, use));
    return isBrandIn(END_DATE_SORTED_AUTOSUGGESTION_OFFERS_BRANDS) ? sortOffersByEndDate(online) : online;
  }),
);

export const productIdsForSuggestions = (state: RootState) =>
  isBrandIn(BRANDS_WITH_REWARD_SUGGESTIONS_FOR_CHILD_ITEMS)
    ? flatValidBagItems(state)
    : flatValidBagItemsWithoutChildItems(state);

/** A product with two units is listed twice. */
export const productIdsForDeals = (state: RootState) =>
  coreSelect.remoteConfig.newOMSMigrationFlagEnabled(state) && isBrandIn(BRANDS_WITH_COMBO_ITEMS_IN_DEALS)
    ? flatValidBagItems(state)
    : flatValidBagItemsWithoutChildItems(state);

/** Automatic discounts need no deal or promo code, so the app requests them after each change of the bag. */
export const hasAutomaticDiscounts = (state: RootState) =>
  isBrandIn(BRANDS_WITH_AUTO_DISCOUNTS) && coreSelect.remoteConfig.newOMSMigrationFlagEnabled(state);

/** Some brands need this until they use the new order management system (OMS). */
export const isDiscountCalculatedByApp = (state: RootState) =>
  isBrandIn(BRANDS_WITH_DISCOUNT_CALCULATION_OFFLINE) && !coreSelect.remoteConfig.newOMSMigrationFlagEnabled(state);

/** False for codes that customers enter at ZAQ, because `isPromoCodeApplied` ignores them. */
export const hasPromoCodeEnded = (state: RootState) =>
  coreSelect.bag.isPromoCodeApplied(state) &&
  isOfferOver(coreSelect.bag.appliedPromoCode(state), offerTimeContext(state));

/** At ZAQ, codes that customers enter don't count, because `appliedDiscounts` doesn't contain them. */
export const hasAppliedOffer = (state: RootState) => coreSelect.bag.appliedDiscounts(state).length > 0;

const isOffer = (offer: Partial<Offer>): offer is Offer => offer.id !== undefined;

/** Without such an offer, returns the bag's promo code, which can have another id. */
export const dealById =
  (id?: string) =>
  (state: RootState): Offer | undefined => {
    const offer = user.offerById(id)(state);
    // The promo code isn't always among the customer's offers.
    return isOffer(offer) ? offer : coreSelect.bag.appliedPromoCode(state);
  };

/** If the customer has no offer with this id, checks the bag's promo code. */
export const hasDealEndTimePassed = (state: RootState, id?: string): boolean =>
  hasEndTimePassed(dealById(id)(state) ?? {}, user.storeTimezone(state));
