import type { Offer } from '../../domain/records/offer';
import { isAutoDiscount } from '../../rules/offers/isAutoDiscount';
import { checkIsRewardAvailable, filterOffersByStoreId } from '../../rules/offers/offersAtStore';
import { isInTimeRange, lastDayOf, startsLater } from '../../rules/offers/offerTimes';
import { isDateInPastForTimezone } from '../../rules/time/compareTimes';
import { derive, deriveEachMinute, memoizeByArguments, NO_ITEMS } from '../derive';
import { remoteConfig } from '../remoteConfig';
import { store, storeTimezone } from './chosenStore';
import { yourRewardsOffers } from './offers';

/** Some may not apply at the selected store or at this time. */
export const autoDiscountRewards = derive([yourRewardsOffers], (offers) => offers.filter(isAutoDiscount));

/** Includes discounts that only apply at other times. */
export const autoDiscountsForSelectedStore = derive(
  [autoDiscountRewards, store, remoteConfig.newOMSMigrationFlagEnabled],
  (discounts, chosen, isNewOrderSystem) => {
    if (!chosen) return NO_ITEMS;
    if (isNewOrderSystem) return filterOffersByStoreId(discounts, chosen.storeId);
    // In the old order system, discounts can't exclude stores, so ignore the flag `exclusion`.
    return discounts.filter((discount) => checkIsRewardAvailable(discount, chosen.storeId));
  },
);

export const activeAutoDiscounts = deriveEachMinute([autoDiscountsForSelectedStore, storeTimezone], (discounts, zone) =>
  discounts.filter((discount) => {
    const { redemptionTimeRanges: ranges } = discount;
    const lastDay = lastDayOf(discount, zone);
    const hasEnded = !!lastDay && !!zone && isDateInPastForTimezone(lastDay, zone);
    return !hasEnded && !startsLater(discount, zone) && (!ranges?.length || isInTimeRange(ranges, zone));
  }),
);

/** By product id. If a product has several discounts, only the last is included. */
export const productAutoDiscountMap = derive(
  [activeAutoDiscounts],
  (discounts): Record<string, Offer> =>
    Object.fromEntries(
      discounts.flatMap(
        (discount) => discount.applicability?.eligibleIds?.map(({ menuId }) => [menuId, discount]) ?? [],
      ),
    ),
);

/** `undefined` if no automatic discount applies to this product now. */
export const autoDiscountByProductId = memoizeByArguments(
  (productId: string = '') =>
    (state) =>
      productAutoDiscountMap(state)[productId],
);
