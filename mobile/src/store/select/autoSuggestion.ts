import { coreSelect, derive, type MenuProducts, type Offer, perArgument } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import {
  BRANDS_WITH_REWARD_SUGGESTIONS_FOR_CHILD_ITEMS,
  END_DATE_SORTED_AUTOSUGGESTION_OFFERS_BRANDS,
} from '../../config/features/offers';
import { calculateBuyXandYFulfillment, calculateBuyXGetYFulfillment } from '../../utils/offers/dealFulfillment';
import { BUY_X_AND_Y, BUY_X_GET_Y_DEAL_TYPES } from '../../utils/offers/offerKinds';
import { sortOffersByEndDate } from '../../utils/offers/offerLists';
import { flatValidBagItems, flatValidBagItemsWithoutChildItems, validBagItems } from './bagLines';
import { nationalRewards, offersSelectorWithOMSFeatureToggler } from './user';

export type AutoSuggestion = { offer: Offer; suggestedMenuId: string; suggestedLineItemId: number; isFulfilled: false };

const { bag, menu, user } = coreSelect;

/** Nothing for a deal that leaves no choice of products: there is nothing to suggest. */
function fulfillmentOf(offer: Offer, bagIds: readonly string[], products: MenuProducts) {
  const { buyCount = 1, eligibleIds = [], buyIds, getIds } = offer.applicability ?? {};
  if (BUY_X_AND_Y.includes(offer.type) && buyCount > 1 && eligibleIds.length > 1) {
    return calculateBuyXandYFulfillment(offer, bagIds);
  }
  const toBuy = buyIds?.[0]?.menuIds ?? [];
  const toGet = getIds?.[0]?.menuIds ?? [];
  const leavesChoice = toBuy.length > 1 || toGet.length > 1 || toBuy[0]?.menuId !== toGet[0]?.menuId;
  if (!BUY_X_GET_Y_DEAL_TYPES.includes(offer.type) || !leavesChoice) return undefined;
  return calculateBuyXGetYFulfillment(offer, bagIds, products);
}

function begunDeals(offers: readonly Offer[], bagIds: readonly string[], products: MenuProducts) {
  const ordered = isBrandIn(END_DATE_SORTED_AUTOSUGGESTION_OFFERS_BRANDS) ? sortOffersByEndDate(offers) : offers;
  return ordered.flatMap((offer) => {
    const progress = fulfillmentOf(offer, bagIds, products);
    if (!progress?.isFulfilledPartially || (progress.isBuyIdsFulfilled && progress.isGetIdsFulfilled)) return [];
    return { offer, productIds: [...progress.getIdsIntersect, ...progress.buyIdsIntersect] };
  });
}

/** The deal that the bag fulfils in part, and the line to build on: the cheapest that counts for such a deal. */
export const autoSuggestion = perArgument((storeId?: string) =>
  derive(
    [
      storeId ? offersSelectorWithOMSFeatureToggler(storeId) : nationalRewards,
      isBrandIn(BRANDS_WITH_REWARD_SUGGESTIONS_FOR_CHILD_ITEMS)
        ? flatValidBagItems
        : flatValidBagItemsWithoutChildItems,
      validBagItems,
      menu.products,
      bag.appliedDiscounts,
      user.isStoreOffline,
    ],
    (offers, bagIds, lines, products, applied, isOffline): AutoSuggestion | undefined => {
      if (applied.length > 0 || (isOffline && isBrandIn(BRAND_IDS.Nobix))) return undefined;

      const deals = begunDeals(offers, bagIds, products);
      const countingIds = new Set(deals.flatMap(({ productIds }) => productIds));
      const [cheapest] = Object.values(products)
        .filter(({ id }) => countingIds.has(id))
        .sort((a, b) => (a.defaultPrice ?? 0) - (b.defaultPrice ?? 0));
      if (!cheapest) return undefined;

      const isCheapest = ({ productId }: { productId: string }) => productId === cheapest.id;
      const deal = deals.find(({ productIds }) => productIds.includes(cheapest.id));
      const line = lines.find(isCheapest) ?? lines.find(({ childItems }) => childItems?.some(isCheapest));
      if (!deal || !line) return undefined;
      return {
        offer: deal.offer,
        suggestedMenuId: line.productId,
        suggestedLineItemId: line.lineItemId,
        isFulfilled: false,
      };
    },
  ),
);
