import { RedemptionType } from '../../domain/enums/offers';
import type { Offer } from '../../domain/records/offer';
import { checkIsRewardAvailable, filterOffersByStoreId } from '../../rules/offers/offersAtStore';
import { isAutoDiscountActive } from '../../rules/offers/offerTimes';
import { derive, deriveEachMinute, NO_ITEMS, perArgument } from '../derive';
import { remoteConfig } from '../remoteConfig';
import { store, storeTimezone } from './chosenStore';
import { yourRewardsOffers } from './offers';

export const autoDiscountRewards = derive([yourRewardsOffers], (offers) =>
  offers.filter((offer) => offer.redemptionType === RedemptionType.NOT_REQUIRED || offer.autoDiscount),
);

/** Only the newer order system knows lists of excluded stores. */
export const autoDiscountsForSelectedStore = derive(
  [autoDiscountRewards, store, remoteConfig.newOMSMigrationFlagEnabled],
  (discounts, chosen, knowsExclusions) => {
    if (!chosen) return NO_ITEMS;
    if (knowsExclusions) return filterOffersByStoreId(discounts, chosen.storeId);
    return discounts.filter((discount) => checkIsRewardAvailable(discount, chosen.storeId));
  },
);

function isActiveNow({ redemptionTimeRanges }: Offer, zone: string): boolean {
  if (!redemptionTimeRanges?.length) return true;
  const locationHours = redemptionTimeRanges.map(({ weekday, startTime, endTime }) => ({
    dayOfWeek: weekday,
    openTime: startTime,
    closeTime: endTime,
  }));
  return isAutoDiscountActive({ storeTimezone: zone, locationHours });
}

export const activeAutoDiscounts = deriveEachMinute([autoDiscountsForSelectedStore, storeTimezone], (discounts, zone) =>
  discounts.filter((discount) => isActiveNow(discount, zone)),
);

/** Of two discounts for one product the later one wins. */
export const productAutoDiscountMap = derive(
  [activeAutoDiscounts],
  (discounts): Record<string, Offer> =>
    Object.fromEntries(
      discounts.flatMap(
        (discount) => discount.applicability?.eligibleIds?.map(({ menuId }) => [menuId, discount]) ?? [],
      ),
    ),
);

export const autoDiscountByProductId = perArgument(
  (productId: string = '') =>
    (state) =>
      productAutoDiscountMap(state)[productId],
);
