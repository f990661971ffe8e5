import { type BagLine, EAutoSuggestionsTypes, type MenuProducts, type Offer } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { calculateDealAlert, type DealAlertInput } from './dealAlert';
import { dealFulfillmentOf } from './dealFulfillment';
import { BUY_X_AND_Y, BUY_X_GET_Y_DEAL_TYPES } from './offerKinds';
import { sortOffersByEndDate } from './offerLists';

/** A deal that the bag suggests to the customer. */
export type DealSuggestion = {
  offer: Offer;
  /**
   * The product id of the line that shows the suggestion. Empty for a deal from `suggestMetDeal`, which no line shows.
   */
  suggestedMenuId: string;
  suggestedLineItemId?: number;
};

/**
 * The suggestions by their kind: `begunDeal` is a deal of which the bag contains only a part, `oneProductDeal` is a
 * deal on a single product, and `metDeal` is a deal that the bag already fulfills.
 */
export type SuggestionsByKind = Partial<Record<EAutoSuggestionsTypes, DealSuggestion>>;

/** True if the customer can combine different products for the deal. */
export function allowsDifferentProducts({ type, applicability }: Offer): boolean {
  const { buyCount = 1, eligibleIds = [], buyIds, getIds } = applicability ?? {};
  if (BUY_X_AND_Y.includes(type)) return buyCount > 1 && eligibleIds.length > 1;
  const toBuy = buyIds?.[0]?.menuIds ?? [];
  const toGet = getIds?.[0]?.menuIds ?? [];
  const isSameProduct = toBuy.length <= 1 && toGet.length <= 1 && toBuy[0]?.menuId === toGet[0]?.menuId;
  return BUY_X_GET_Y_DEAL_TYPES.includes(type) && !isSameProduct;
}

const coversWholeBag = (offer: Offer) =>
  offer.applicability?.isIncludesAll || BUY_X_GET_Y_DEAL_TYPES.includes(offer.type) || allowsDifferentProducts(offer);

/**
 * Returns the first deal that the bag already fulfills. Discounts on a single product are left out, because
 * `suggestOneProductDeal` finds them.
 */
export function suggestMetDeal(
  offers: readonly Offer[],
  bag: Omit<DealAlertInput, 'offer'>,
): DealSuggestion | undefined {
  const met = offers.find((offer) => coversWholeBag(offer) && calculateDealAlert({ ...bag, offer }).isDealFulfilled);
  return met && { offer: met, suggestedMenuId: '' };
}

function isOnOneProduct(offer: Offer): boolean {
  const { isIncludesAll, buyIds } = offer.applicability ?? {};
  if (allowsDifferentProducts(offer)) return false;
  if (BUY_X_AND_Y.includes(offer.type)) return !isIncludesAll;
  return BUY_X_GET_Y_DEAL_TYPES.includes(offer.type) && !!buyIds?.[0]?.menuIds?.length;
}

/** Returns the bag's products that count for the deal, or `undefined` if the bag contains no part of it. */
function productsBegunWith(offer: Offer, bagIds: readonly string[], products?: MenuProducts) {
  const done = dealFulfillmentOf(offer, bagIds, products);
  const isBegun = done.isFulfilledPartially || (BUY_X_AND_Y.includes(offer.type) && done.isBuyIdsFulfilled);
  return isBegun ? done.buyIdsIntersect : undefined;
}

const cheapestOf = (lines: readonly BagLine[]) => [...lines].sort((a, b) => a.price - b.price)[0];

function lineToShowOn(lines: readonly BagLine[], productIds: readonly string[]): BagLine | undefined {
  const isFirstProduct = ({ productId }: { productId: string }) => productId === productIds[0];
  if (!isBrandIn(BRAND_IDS.Nobix)) return lines.find(isFirstProduct);
  return (
    cheapestOf(lines.filter(({ productId }) => productIds.includes(productId))) ??
    cheapestOf(lines.filter(({ childItems }) => childItems?.some(isFirstProduct)))
  );
}

/** Returns the first deal on a single product that the bag fulfills at least in part, and the line that shows it. */
export function suggestOneProductDeal(
  offers: readonly Offer[],
  bagIds: readonly string[],
  lines: readonly BagLine[],
  products?: MenuProducts,
): DealSuggestion | undefined {
  for (const offer of offers.filter(isOnOneProduct)) {
    const productIds = productsBegunWith(offer, bagIds, products);
    if (!productIds) continue;
    const line = lineToShowOn(lines, productIds);
    return line && { offer, suggestedMenuId: line.productId, suggestedLineItemId: line.lineItemId };
  }
  return undefined;
}

/**
 * Keeps only the suggestion whose offer ends first. If several end at the same time, Nobix keeps the one that is first
 * in `offers`, and the other brands go by the order of the kinds.
 */
export function keepMostUrgent(suggestions: SuggestionsByKind, offers: readonly Offer[]): SuggestionsByKind {
  const byKind = Object.values(EAutoSuggestionsTypes).flatMap((kind) => {
    const offer = suggestions[kind]?.offer;
    return offer ? { kind, id: offer.id, endDateTime: offer.endDateTime } : [];
  });
  const candidates = isBrandIn(BRAND_IDS.Nobix)
    ? offers.flatMap((offer) => byKind.filter(({ id }) => id === offer.id).slice(-1))
    : byKind;

  const [first] = sortOffersByEndDate(candidates);
  return first ? { [first.kind]: suggestions[first.kind] } : {};
}
