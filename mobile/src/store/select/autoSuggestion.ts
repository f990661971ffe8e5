import { coreSelect, derive, type MenuProducts, type Offer, perArgument } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { calculateBuyXAndYFulfillment, calculateBuyXGetYFulfillment } from '../../utils/offers/dealFulfillment';
import type { DealSuggestion } from '../../utils/offers/dealSuggestions';
import { BUY_X_AND_Y, BUY_X_GET_Y_DEAL_TYPES } from '../../utils/offers/offerKinds';
import { validBagItems } from './bagLines';
import { suggestibleOffers, suggestibleUnits } from './bagOffers';

const { bag, menu, user } = coreSelect;

/** Nothing for a deal that leaves no choice of products: there is nothing to suggest. */
function fulfillmentOf(offer: Offer, bagIds: readonly string[], products: MenuProducts) {
  const { buyCount = 1, eligibleIds = [], buyIds, getIds } = offer.applicability ?? {};
  if (BUY_X_AND_Y.includes(offer.type) && buyCount > 1 && eligibleIds.length > 1) {
    return calculateBuyXAndYFulfillment(offer, bagIds);
  }
  const toBuy = buyIds?.[0]?.menuIds ?? [];
  const toGet = getIds?.[0]?.menuIds ?? [];
  const leavesChoice = toBuy.length > 1 || toGet.length > 1 || toBuy[0]?.menuId !== toGet[0]?.menuId;
  if (!BUY_X_GET_Y_DEAL_TYPES.includes(offer.type) || !leavesChoice) return undefined;
  return calculateBuyXGetYFulfillment(offer, bagIds, products);
}

function begunDeals(offers: readonly Offer[], bagIds: readonly string[], products: MenuProducts) {
  return offers.flatMap((offer) => {
    const progress = fulfillmentOf(offer, bagIds, products);
    if (!progress?.isFulfilledPartially || (progress.isBuyIdsFulfilled && progress.isGetIdsFulfilled)) return [];
    return { offer, productIds: [...progress.getIdsIntersect, ...progress.buyIdsIntersect] };
  });
}

/** The deal that the bag fulfils in part, and the line to build on: the cheapest that counts for such a deal. */
export const autoSuggestion = perArgument((storeId?: string) =>
  derive(
    [
      suggestibleOffers(storeId),
      suggestibleUnits,
      validBagItems,
      menu.products,
      bag.appliedDiscounts,
      user.isStoreOffline,
    ],
    (offers, bagIds, lines, products, applied, isOffline): DealSuggestion | undefined => {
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
