import type { Offer } from '../../domain/records/offer';
import { isAutoDiscount } from '../../rules/offers/isAutoDiscount';
import { checkIsRewardAvailable, filterOffersByStoreId } from '../../rules/offers/offersAtStore';
import { isInTimeRange } from '../../rules/offers/offerTimes';
import { derive, deriveEachMinute, memoizeByArguments, NO_ITEMS } from '../derive';
import { remoteConfig } from '../remoteConfig';
import { store, storeTimezone } from './chosenStore';
import { yourRewardsOffers } from './offers';

/**
 * The customer's offers that apply automatically, without being redeemed. Includes those that apply only at other
 * restaurants or times.
 */
export const autoDiscountRewards = derive([yourRewardsOffers], (offers) => offers.filter(isAutoDiscount));

/**
 * The automatic discounts that apply at the selected store. If a discount has the flag `exclusion`, its list of stores
 * contains those at which it doesn't apply. The older order system doesn't support this flag, so it is ignored there.
 */
export const autoDiscountsForSelectedStore = derive(
  [autoDiscountRewards, store, remoteConfig.newOMSMigrationFlagEnabled],
  (discounts, chosen, knowsExclusions) => {
    if (!chosen) return NO_ITEMS;
    if (knowsExclusions) return filterOffersByStoreId(discounts, chosen.storeId);
    return discounts.filter((discount) => checkIsRewardAvailable(discount, chosen.storeId));
  },
);

/** The automatic discounts that apply at the selected store on this weekday and at this time. */
export const activeAutoDiscounts = deriveEachMinute([autoDiscountsForSelectedStore, storeTimezone], (discounts, zone) =>
  discounts.filter(({ redemptionTimeRanges: ranges }) => !ranges?.length || isInTimeRange(ranges, zone)),
);

/** The `activeAutoDiscounts` by product id. If a product has several, this contains only the last one in the list. */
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
