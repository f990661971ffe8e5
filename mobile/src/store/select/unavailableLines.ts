import { coreSelect, derive, NO_ITEMS, perArgument } from '@corvane/core';
import { getUnavailableItems } from '../../utils/bag/lineAvailability';
import { filledChildProductsWithGroups } from './product';

const { products } = coreSelect.menu;
const { unavailableItemByLineItemId } = coreSelect.bag;

export const filledChildProductsByLineItemId = perArgument(
  (id?: number) => (state) => filledChildProductsWithGroups(unavailableItemByLineItemId(id)(state)?.productId)(state),
);

/** The modifiers and children that make this line unavailable. */
export const unavailableItemsByUnavailableLineItemId = perArgument((id?: number) =>
  derive([products, unavailableItemByLineItemId(id), filledChildProductsByLineItemId(id)], (menu, line, slots) =>
    line ? getUnavailableItems(menu, line, slots) : NO_ITEMS,
  ),
);

/** @public */
export const unavailableItemNamesByUnavailableLineItemId = perArgument((id?: number) =>
  derive([products, unavailableItemsByUnavailableLineItemId(id)], (menu, parts) =>
    parts.flatMap(({ productId }) => menu[productId]?.displayName || []),
  ),
);
