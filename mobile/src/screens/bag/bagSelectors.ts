import { type BagLine, derive, type RootState } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { BRANDS_WITH_CONDIMENTS } from '../../config/features/bag';
import { BRANDS_WITH_HEADER_TIMESLOTS } from '../../config/features/hours';
import { select } from '../../store/select/select';
import { isOnOffer } from '../../utils/bag/lineAvailability';
import { findUnavailableProductIds, problemsOf } from '../../utils/bag/lineProblems';

const { bag, menu, user } = select;

/** Only ZAQ also takes an order of condiments alone. */
export const hasNothingToOrder = (state: RootState) =>
  isBrandIn(BRAND_IDS.ZAQ) ? bag.validBagItems(state).length === 0 : bag.hasNoDish(state);

export const lineById = (state: RootState, id: number) =>
  bag.itemsWithValidity(state).find(({ lineItemId }) => lineItemId === id);

/** Condiments come last. Drink carriers have a section of their own. */
export const shownLines = derive(
  [bag.itemsWithoutCondiments, bag.condiments, bag.notVisibleBagItemsIds],
  (dishes, condiments, carrierIds) =>
    isBrandIn(BRANDS_WITH_CONDIMENTS)
      ? [...dishes, ...condiments].filter(({ productId }) => !carrierIds[productId])
      : dishes,
);

/** The lines that can't be ordered as they were chosen, as a map from line id to product id. */
export const unavailableProductsByLine = derive([bag.validBagItems, menu.products], findUnavailableProductIds);

/** The chosen restaurant sells on the spot only, so that another one is needed and not another dish. */
export const sellsOnSiteOnly = (state: RootState) => !!user.store(state) && !user.orderAheadAvailable(state);

/** Whether the line's product can be made at all. Otherwise no modification helps, and the line has to go. */
export const canBeSold = (state: RootState, line: BagLine): boolean =>
  !sellsOnSiteOnly(state) && isOnOffer(line, menu.products(state));

/** The names of what still has to be chosen for the line, such as since the menu asks for it. */
export const getMissingChoiceNames = (state: RootState, line: BagLine): string =>
  problemsOf(line, state.menu)
    .flatMap(({ why, name }) => (why === 'open' ? name : []))
    .join(', ');

/** How many of these lines can be had as soon as the customer has chosen what is missing. */
export const countLinesMissingChoices = (state: RootState): number =>
  bag
    .validBagItems(state)
    .filter((line) => unavailableProductsByLine(state).has(line.lineItemId))
    .filter((line) => canBeSold(state, line) && getMissingChoiceNames(state, line)).length;

/** Where the time is chosen above the bag, a dish that is not served then has to wait for another. Elsewhere checkout asks. */
const waitsForTime = (state: RootState) =>
  isBrandIn(BRANDS_WITH_HEADER_TIMESLOTS) && bag.validBagItems(state).some((line) => !menu.isServed(state, line));

export const hasUnavailableLines = (state: RootState) =>
  unavailableProductsByLine(state).size > 0 || waitsForTime(state);
