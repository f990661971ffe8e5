import {
  coreSelect,
  derive,
  NO_ITEMS,
  perArgument,
  type RootState,
  validateSelectedTimeForProducts,
} from '@corvane/core';
import { getUnavailableItems } from '../../utils/bag/lineAvailability';
import { fulfillmentTime } from './checkout';
import { filledChildProductsWithGroups } from './product';

const { products } = coreSelect.menu;
const { itemsWithValidity, unavailableItemByLineItemId } = coreSelect.bag;

/** The products that are not sold at the order's time. They may be sold at another. */
export const productsNotSoldAtChosenTime = (state: RootState): string[] =>
  validateSelectedTimeForProducts(
    fulfillmentTime(state),
    itemsWithValidity(state),
    coreSelect.user.storeTimezone(state),
  ) ?? NO_ITEMS;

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
