import { type BagLine, derive, type RootState } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { BRANDS_WITH_CONDIMENTS } from '../../config/features/bag';
import { BRANDS_WITH_HEADER_TIMESLOTS } from '../../config/features/hours';
import { select } from '../../store/select/select';
import { isDishOrderable } from '../../utils/bag/lineAvailability';
import { findUnavailableProductIds, problemsOf } from '../../utils/bag/lineProblems';

const { bag, menu, user } = select;

/**
 * True if the bag is empty, apart from lines marked for removal. Except at `ZAQ`, also true if only condiments are
 * left, because they can't be ordered alone.
 */
export const containsNoDishes = (state: RootState) =>
  isBrandIn(BRAND_IDS.ZAQ) ? bag.validBagItems(state).length === 0 : bag.hasNoDish(state);

/** Returns the bag's line with this `lineItemId`, even if the line is marked for removal. */
export const lineById = (state: RootState, id: number) =>
  bag.itemsWithValidity(state).find(({ lineItemId }) => lineItemId === id);

/**
 * The lines of the bag's main list. At `Nobix`, this list leaves out drink carriers (trays for several cups). At other
 * brands, this list leaves out condiments.
 */
export const shownLines = derive(
  [bag.itemsWithoutCondiments, bag.condiments, bag.notVisibleBagItemsIds],
  (dishes, condiments, drinkCarrierIds) =>
    isBrandIn(BRANDS_WITH_CONDIMENTS)
      ? [...dishes, ...condiments].filter(({ productId }) => !drinkCarrierIds[productId])
      : dishes,
);

/**
 * The lines that the customer must change or remove before checkout. For example, a topping is sold out. A map from
 * `lineItemId` to the dish's product id.
 */
export const unavailableLines = derive([bag.validBagItems, menu.products], findUnavailableProductIds);

/**
 * True if the selected restaurant takes no orders from the app. To order, the customer must choose another restaurant.
 */
export const sellsOnSiteOnly = (state: RootState) => !!user.store(state) && !user.orderAheadAvailable(state);

/**
 * True if the selected restaurant can sell this line of the bag, perhaps only after the customer has changed some
 * choices.
 */
export const canBeSold = (state: RootState, line: BagLine): boolean =>
  !sellsOnSiteOnly(state) && isDishOrderable(line, menu.products(state));

/**
 * Returns what the customer must still choose or correct in this line, such as "Drink, Sauce". Names a combo's empty
 * slots, and groups with too few or too many choices.
 */
export const getMissingChoiceNames = (state: RootState, line: BagLine): string =>
  problemsOf(line, state.menu)
    .flatMap(({ why, name }) => (why === 'open' ? name : []))
    .join(', ');

/**
 * Returns how many sellable lines (`canBeSold`) have an empty combo slot, or a group with too few or too many choices.
 */
export const countLinesMissingChoices = (state: RootState): number =>
  bag
    .validBagItems(state)
    .filter((line) => unavailableLines(state).has(line.lineItemId))
    .filter((line) => canBeSold(state, line) && getMissingChoiceNames(state, line)).length;

/**
 * At `ZAQ`, true if a dish isn't served at the chosen time. Always false at other brands, whose bag only shows a
 * warning.
 */
const needsOtherTime = (state: RootState) =>
  isBrandIn(BRANDS_WITH_HEADER_TIMESLOTS) &&
  bag.validBagItems(state).some((line) => !menu.isServedAtOrderTime(state, line));

/** True if the customer must change or remove a line before checkout, or choose another time for the order. */
export const hasUnavailableLines = (state: RootState) => unavailableLines(state).size > 0 || needsOtherTime(state);
