import { type BagLine, EAutoSuggestionsTypes, type MenuProducts, type Offer } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { calculateDealAlert, type DealAlertInput } from './dealAlert';
import { dealFulfillmentOf } from './dealFulfillment';
import { productIdsOfSteps } from './dealSteps';
import { BUY_X_AND_Y, BUY_X_GET_Y_DEAL_TYPES } from './offerKinds';
import { sortOffersByEndDate } from './offerLists';

export type DealSuggestion = {
  offer: Offer;
  /** All bag lines with this product can show the suggestion. Empty for the whole bag (`metDeal`). */
  suggestedMenuId: string;
  /** At Mervos, a deal on a single product only appears on the bag line with this id. */
  suggestedLineItemId?: number;
};

/** `begunDeal` needs more items, `oneProductDeal` is like "Two wraps for $5", and `metDeal` is already fulfilled. */
export type SuggestionsByKind = Partial<Record<EAutoSuggestionsTypes, DealSuggestion>>;

/** For example, a burger and fries. */
export function allowsDifferentProducts({ type, applicability }: Offer): boolean {
  const { buyCount = 1, eligibleIds = [], buyIds, getIds } = applicability ?? {};
  if (BUY_X_AND_Y.includes(type)) return buyCount > 1 && eligibleIds.length > 1;
  const hasOneProduct = !!buyIds?.length && new Set(productIdsOfSteps([...buyIds, ...(getIds ?? [])])).size <= 1;
  return BUY_X_GET_Y_DEAL_TYPES.includes(type) && !hasOneProduct;
}

const coversWholeBag = (offer: Offer) =>
  offer.applicability?.isIncludesAll || BUY_X_GET_Y_DEAL_TYPES.includes(offer.type) || allowsDifferentProducts(offer);

/** Leaves out deals such as "$1 off a burger", because `suggestOneProductDeal` finds them. */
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

/** `undefined` if the bag fulfills no part of the deal. */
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

/** For example, "Two wraps for $5", if the bag already contains a wrap. */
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

/** Keeps only the suggestion whose offer ends first. */
export function keepMostUrgent(suggestions: SuggestionsByKind, offers: readonly Offer[]): SuggestionsByKind {
  const byKind = Object.values(EAutoSuggestionsTypes).flatMap((kind) => {
    const offer = suggestions[kind]?.offer;
    return offer ? { kind, id: offer.id, endDateTime: offer.endDateTime } : [];
  });
  // If several offers end together, Nobix suggests the first in `offers`, and other brands the first in `byKind`.
  const candidates = isBrandIn(BRAND_IDS.Nobix)
    ? offers.flatMap((offer) => byKind.filter(({ id }) => id === offer.id).slice(-1))
    : byKind;

  const [first] = sortOffersByEndDate(candidates);
  return first ? { [first.kind]: suggestions[first.kind] } : {};
}
