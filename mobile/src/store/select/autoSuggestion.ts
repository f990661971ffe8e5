/*
 * Picks at most one deal that the bag has begun but not completed, and the bag line to build on. A
 * store's offers are narrowed to begun deals, their product ids select the cheapest product, and
 * that product leads back to a deal and a line. If no product, deal or line is found, the result
 * is `undefined`.
 */
import { coreSelect, derive, type MenuProducts, memoizeByArguments, type Offer } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { dealFulfillmentOf, holdsDealItems } from '../../utils/offers/dealFulfillment';
import { allowsDifferentProducts, type DealSuggestion } from '../../utils/offers/dealSuggestions';
import { validBagItems } from './bagLines';
import { productIdsForSuggestions, suggestibleOffers } from './bagOffers';

const { bag, menu, user } = coreSelect;

/** The bag contains some products of these deals, but not enough. */
function begunDeals(offers: readonly Offer[], bagIds: readonly string[], products: MenuProducts) {
  return offers.filter(allowsDifferentProducts).flatMap((offer) => {
    const progress = dealFulfillmentOf(offer, bagIds, products);
    if (!progress.isFulfilledPartially || holdsDealItems(offer, bagIds, products)) return [];
    return { offer, productIds: [...progress.getIdsIntersect, ...progress.buyIdsIntersect] };
  });
}

/** The deal that the bag suggests to complete. Use it as `autoSuggestion(storeId)(state)`. */
export const autoSuggestion = memoizeByArguments((storeId?: string) =>
  derive(
    [
      suggestibleOffers(storeId),
      productIdsForSuggestions,
      validBagItems,
      menu.products,
      bag.appliedDiscounts,
      user.isStoreOffline,
    ],
    (offers, bagIds, lines, products, applied, isOffline): DealSuggestion | undefined => {
      if (applied.length > 0 || (isOffline && isBrandIn(BRAND_IDS.Nobix))) return undefined;

      const deals = begunDeals(offers, bagIds, products);
      // With a burger at 5 and fries at 2, each beginning its own deal, the fries come first. A
      // product without a price sorts as 0.
      const countingIds = new Set(deals.flatMap(({ productIds }) => productIds));
      // Of the products in the bag that count towards a deal, the cheapest decides which deal to suggest.
      const [cheapest] = Object.values(products)
        .filter(({ id }) => countingIds.has(id))
        .sort((a, b) => (a.defaultPrice ?? 0) - (b.defaultPrice ?? 0));
      if (!cheapest) return undefined;

      const isCheapest = ({ productId }: { productId: string }) => productId === cheapest.id;
      // `deals` keeps the order of `offers`, so if several deals share the cheapest product, the
      // first one wins.
      const deal = deals.find(({ productIds }) => productIds.includes(cheapest.id));
      // The product's own line goes before a combo that contains it. For a combo, the returned ids
      // are those of the whole combo line.
      const line = lines.find(isCheapest) ?? lines.find(({ childItems }) => childItems?.some(isCheapest));
      if (!deal || !line) return undefined;
      return {
        offer: deal.offer,
        suggestedMenuId: line.productId,
        suggestedLineItemId: line.lineItemId,
      };
    },
  ),
);
