import { type BagLine, derive, type RootState } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { BRANDS_WITH_CONDIMENTS } from '../../config/features/bag';
import { BRANDS_WITH_HEADER_TIMESLOTS } from '../../config/features/hours';
import { select } from '../../store/select/select';
import { isDishOrderable } from '../../utils/bag/lineAvailability';
import { findUnavailableProductIds, problemsOf } from '../../utils/bag/lineProblems';

const { bag, menu, user } = select;

/** Ignores lines that are marked for removal. Except at `ZAQ`, also true if only condiments are left. */
export const containsNoDishes = (state: RootState) =>
  isBrandIn(BRAND_IDS.ZAQ) ? bag.validBagItems(state).length === 0 : bag.hasNoDish(state);

/** Also finds lines that are marked for removal. */
export const lineById = (state: RootState, id: number) =>
  bag.itemsWithValidity(state).find(({ lineItemId }) => lineItemId === id);

/** At `Nobix`, without drink carriers (trays for several cups). At other brands, without condiments. */
export const shownLines = derive(
  [bag.itemsWithoutCondiments, bag.condiments, bag.notVisibleBagItemsIds],
  (dishes, condiments, drinkCarrierIds) =>
    isBrandIn(BRANDS_WITH_CONDIMENTS)
      ? [...dishes, ...condiments].filter(({ productId }) => !drinkCarrierIds[productId])
      : dishes,
);

/** Maps the `lineItemId` of each line that the customer must change or remove to the dish's product id. */
export const unavailableLines = derive([bag.validBagItems, menu.products], findUnavailableProductIds);

export const sellsOnSiteOnly = (state: RootState) => !!user.store(state) && !user.orderAheadAvailable(state);

/** Also true if the customer must first change some choices. */
export const canBeSold = (state: RootState, line: BagLine): boolean =>
  !sellsOnSiteOnly(state) && isDishOrderable(line, menu.products(state));

/** For example "Drink, Sauce". Names a combo's empty slots, and groups with too few or too many choices. */
export const getMissingChoiceNames = (state: RootState, line: BagLine): string =>
  problemsOf(line, state.menu)
    .flatMap(({ why, name }) => (why === 'open' ? name : []))
    .join(', ');

/** Leaves out lines that the customer can only remove. */
export const countLinesMissingChoices = (state: RootState): number =>
  bag
    .validBagItems(state)
    .filter((line) => unavailableLines(state).has(line.lineItemId))
    .filter((line) => canBeSold(state, line) && getMissingChoiceNames(state, line)).length;

/** Always false except at `ZAQ`, because other brands' bags only show a warning. */
const needsOtherTime = (state: RootState) =>
  isBrandIn(BRANDS_WITH_HEADER_TIMESLOTS) &&
  bag.validBagItems(state).some((line) => !menu.isServedAtOrderTime(state, line));

/** Also true if the customer must choose another time for the order. */
export const hasUnavailableLines = (state: RootState) => unavailableLines(state).size > 0 || needsOtherTime(state);
