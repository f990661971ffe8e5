import type { Offer } from '../../domain/records/offer';
import { isAutoDiscount } from '../../rules/offers/isAutoDiscount';
import { checkIsRewardAvailable, filterOffersByStoreId } from '../../rules/offers/offersAtStore';
import { isInTimeRange } from '../../rules/offers/offerTimes';
import { derive, deriveEachMinute, memoizeByArguments, NO_ITEMS } from '../derive';
import { remoteConfig } from '../remoteConfig';
import { store, storeTimezone } from './chosenStore';
import { yourRewardsOffers } from './offers';

/** The customer's automatic discounts, for all restaurants and times. */
export const autoDiscountRewards = derive([yourRewardsOffers], (offers) => offers.filter(isAutoDiscount));

/**
 * The automatic discounts that apply at the selected store. A discount can have a list of excluded stores
 * (`exclusion`). Only the newer order system supports such lists, so they are ignored for the older one.
 */
export const autoDiscountsForSelectedStore = derive(
  [autoDiscountRewards, store, remoteConfig.newOMSMigrationFlagEnabled],
  (discounts, chosen, knowsExclusions) => {
    if (!chosen) return NO_ITEMS;
    if (knowsExclusions) return filterOffersByStoreId(discounts, chosen.storeId);
    return discounts.filter((discount) => checkIsRewardAvailable(discount, chosen.storeId));
  },
);

/** The automatic discounts that apply at the selected store now. */
export const activeAutoDiscounts = deriveEachMinute([autoDiscountsForSelectedStore, storeTimezone], (discounts, zone) =>
  discounts.filter(({ redemptionTimeRanges: ranges }) => !ranges?.length || isInTimeRange(ranges, zone)),
);

/** The automatic discount for each product id. If a product has two, the later one wins. */
export const productAutoDiscountMap = derive(
  [activeAutoDiscounts],
  (discounts): Record<string, Offer> =>
    Object.fromEntries(
      discounts.flatMap(
        (discount) => discount.applicability?.eligibleIds?.map(({ menuId }) => [menuId, discount]) ?? [],
      ),
    ),
);

export const autoDiscountByProductId = memoizeByArguments(
  (productId: string = '') =>
    (state) =>
      productAutoDiscountMap(state)[productId],
);
