import { coreSelect, derive, deriveEachMinute, memoizeByArguments, NO_ITEMS } from '@corvane/core';
import { getUnavailableItems } from '../../utils/bag/lineAvailability';
import { isServedAt } from '../../utils/menu/productCategories';
import { menuTime, offeredTimes } from './checkout';
import { filledChildProductsWithGroups } from './product';

const { products, categories } = coreSelect.menu;
const { itemsWithValidity, unavailableItemByLineItemId } = coreSelect.bag;

/** The ids of the products in the bag that aren't served at the order's time. They may be served at another time. */
export const productIdsNotServedAtOrderTime = deriveEachMinute(
  [itemsWithValidity, products, categories, menuTime, coreSelect.checkout.timeslotZone],
  (lines, menu, all, time, zone) =>
    lines
      .filter((line) => !isServedAt(line, { products: menu, categories: all }, time, zone))
      .map(({ productId }) => productId),
);

/**
 * True if all dishes in the bag are served at one of the times that the customer can choose. Also true while these
 * times aren't known.
 */
export const isServedAtSomeTime = deriveEachMinute(
  [itemsWithValidity, products, categories, offeredTimes, coreSelect.checkout.timeslotZone],
  (lines, menu, all, times, zone) =>
    !times ||
    times.some((time) => lines.every((line) => isServedAt(line, { products: menu, categories: all }, time, zone))),
);

/**
 * Returns a combo's slots, such as the drink, with the products to choose from. `id` is the `lineItemId` of an
 * unavailable combo in the bag.
 */
export const filledChildProductsByLineItemId = memoizeByArguments(
  (id?: number) => (state) => filledChildProductsWithGroups(unavailableItemByLineItemId(id)(state)?.productId)(state),
);

/**
 * The unavailable modifiers and combo items of one line in the bag's `unavailableItems`. `id` is the line's
 * `lineItemId`.
 */
export const unavailableItemsByUnavailableLineItemId = memoizeByArguments((id?: number) =>
  derive([products, unavailableItemByLineItemId(id), filledChildProductsByLineItemId(id)], (menu, line, slots) =>
    line ? getUnavailableItems(menu, line, slots) : NO_ITEMS,
  ),
);

/**
 * The names of a line's unavailable modifiers and combo items. The app never reads this. It is kept because `select.ts`
 * exports it. @public
 */
export const unavailableItemNamesByUnavailableLineItemId = memoizeByArguments((id?: number) =>
  derive([products, unavailableItemsByUnavailableLineItemId(id)], (menu, parts) =>
    parts.flatMap(({ productId }) => menu[productId]?.displayName || []),
  ),
);
