import { coreSelect, derive, deriveEachMinute, memoizeByArguments, NO_ITEMS } from '@corvane/core';
import { getUnavailableItems } from '../../utils/bag/lineAvailability';
import { isServedAt } from '../../utils/menu/productCategories';
import { menuTime, offeredTimes } from './checkout';
import { filledChildProductsWithGroups } from './product';

const { products, categories } = coreSelect.menu;
const { itemsWithValidity, unavailableItemByLineItemId } = coreSelect.bag;

/** These products may be served at another time. */
export const productIdsNotServedAtOrderTime = deriveEachMinute(
  [itemsWithValidity, products, categories, menuTime, coreSelect.checkout.timeslotZone],
  (lines, menu, all, time, zone) =>
    lines
      .filter((line) => !isServedAt(line, { products: menu, categories: all }, time, zone))
      .map(({ productId }) => productId),
);

/** Also true while the offered times aren't known. */
export const isServedAtSomeTime = deriveEachMinute(
  [itemsWithValidity, products, categories, offeredTimes, coreSelect.checkout.timeslotZone],
  (lines, menu, all, times, zone) =>
    !times ||
    times.some((time) => lines.every((line) => isServedAt(line, { products: menu, categories: all }, time, zone))),
);

/** Always empty at present, because all brands keep unavailable lines in `items`, not in `unavailableItems`. */
export const filledChildProductsByLineItemId = memoizeByArguments(
  (id?: number) => (state) => filledChildProductsWithGroups(unavailableItemByLineItemId(id)(state)?.productId)(state),
);

/** Always empty at present, because no line is in `unavailableItems`. */
export const unavailableItemsByUnavailableLineItemId = memoizeByArguments((id?: number) =>
  derive([products, unavailableItemByLineItemId(id), filledChildProductsByLineItemId(id)], (menu, line, slots) =>
    line ? getUnavailableItems(menu, line, slots) : NO_ITEMS,
  ),
);

/** Unused. @public */
export const unavailableItemNamesByUnavailableLineItemId = memoizeByArguments((id?: number) =>
  derive([products, unavailableItemsByUnavailableLineItemId(id)], (menu, parts) =>
    parts.flatMap(({ productId }) => menu[productId]?.displayName || []),
  ),
);
