import { type RootState, validateSelectedTimeForProducts } from '@corvane/core';
import { select } from '../../../store/select/select';

/**
 * The menu's products with the refused ones marked as sold out. A product that is only outside its hours at the chosen
 * time keeps its state, because it can still be ordered for another time.
 */
export function withSoldOutMarks(state: RootState, refusedIds: readonly string[]) {
  const outOfHoursIds = validateSelectedTimeForProducts(
    select.checkout.fulfillmentTime(state),
    select.bag.itemsWithValidity(state),
    select.user.storeTimezone(state),
  );
  const products = { ...select.menu.products(state) };
  for (const id of refusedIds) {
    const product = products[id];
    if (product && !outOfHoursIds?.includes(id)) products[id] = { ...product, isAvailable: false };
  }
  return products;
}
