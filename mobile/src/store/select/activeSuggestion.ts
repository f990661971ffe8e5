import { coreSelect, derive, deriveEachMinute, type RootState } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import {
  keepMostUrgent,
  type SuggestionsByKind,
  suggestMetDeal,
  suggestOneProductDeal,
} from '../../utils/offers/dealSuggestions';
import { autoSuggestion } from './autoSuggestion';
import { validBagItems } from './bagLines';
import { productIdsForSuggestions, suggestibleOffers } from './bagOffers';
import { dishPrices, orderableSubtotals } from './subtotals';

const { bag, menu, user } = coreSelect;

const offersHere = (state: RootState) => suggestibleOffers(user.storeId(state))(state);
const begunDeal = (state: RootState) => autoSuggestion(user.storeId(state))(state);

const oneProductDeal = derive(
  [offersHere, productIdsForSuggestions, validBagItems, menu.products, bag.appliedDiscounts],
  (offers, bagIds, lines, products, applied) =>
    applied.length > 0 ? undefined : suggestOneProductDeal(offers, bagIds, lines, products),
);

/** If the customer has applied a deal, `BagDealsSection` shows the applied deal instead. */
const metDeal = derive(
  [
    offersHere,
    productIdsForSuggestions,
    orderableSubtotals(false),
    menu.products,
    dishPrices,
    bag.isDealLocationApplicable,
  ],
  (offers, flatBagItems, subtotal, products, dishPrices, isLocationApplicable) =>
    suggestMetDeal(offers, { flatBagItems, subtotal, products, dishPrices, isLocationApplicable }),
);

/** For example, `{ metDeal: suggestion }`. An empty object if there is no suggestion. */
export const activeSuggestion = deriveEachMinute(
  [begunDeal, oneProductDeal, metDeal, offersHere, user.isStoreOffline],
  (begunDeal, oneProductDeal, metDeal, offers, isOffline): SuggestionsByKind =>
    isOffline && isBrandIn(BRAND_IDS.Nobix) ? {} : keepMostUrgent({ begunDeal, oneProductDeal, metDeal }, offers),
);
