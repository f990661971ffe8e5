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

/** True if everything in the bag is served at one of the available times. Also true while these times aren't known. */
export const isServedAtOtherTime = deriveEachMinute(
  [itemsWithValidity, products, categories, offeredTimes, coreSelect.checkout.timeslotZone],
  (lines, menu, all, times, zone) =>
    !times ||
    times.some((time) => lines.every((line) => isServedAt(line, { products: menu, categories: all }, time, zone))),
);

/**
 * The parts of an unavailable combo ("slots", such as the side and the drink), with the products that the customer can
 * choose for each. Empty if no unavailable line has this `id`.
 */
export const filledChildProductsByLineItemId = memoizeByArguments(
  (id?: number) => (state) => filledChildProductsWithGroups(unavailableItemByLineItemId(id)(state)?.productId)(state),
);

/** The modifiers and combo items that make this line unavailable. */
export const unavailableItemsByUnavailableLineItemId = memoizeByArguments((id?: number) =>
  derive([products, unavailableItemByLineItemId(id), filledChildProductsByLineItemId(id)], (menu, line, slots) =>
    line ? getUnavailableItems(menu, line, slots) : NO_ITEMS,
  ),
);

/** The names of what makes this line unavailable. Not used at present. @public */
export const unavailableItemNamesByUnavailableLineItemId = memoizeByArguments((id?: number) =>
  derive([products, unavailableItemsByUnavailableLineItemId(id)], (menu, parts) =>
    parts.flatMap(({ productId }) => menu[productId]?.displayName || []),
  ),
);
