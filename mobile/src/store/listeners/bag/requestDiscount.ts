import {
  addOfferToBagAction,
  calculateBagDiscountAction,
  derive,
  EBagQueriesFixedCacheKey,
  getBagDiscount,
  type ListenerRegistrar,
  type RootState,
  setNewMenuUnavailableProducts,
} from '@corvane/core';
import { isAnyOf } from '@reduxjs/toolkit';
import { isBrandIn } from '../../../config/brand';
import { ENABLE_PROMO_UI_BRANDS } from '../../../config/features/offers';
import { select } from '../../select/select';
import { isFirstRestore } from '../isFirstRestore';

/**
 * Returns a string that changes when the app needs a new discount. A response may split, merge and reorder the lines,
 * but must not change this string. Otherwise, each response would start the next request. Removing a sold-out dish must
 * change the string: any removal also deletes a discount on the whole order, so this discount must be requested again.
 */
const discountInputs = derive(
  [
    select.bag.flatValidBagItems,
    select.bag.badgeCount,
    select.bag.appliedDiscounts,
    select.bag.orderableSubtotals(true),
    select.user.storeId,
  ],
  (units, count, offers, subtotal, storeId) =>
    [storeId, subtotal, count, ...offers.map(({ id }) => id), ...[...units].sort()].join(),
);

function getDiscountInputs(state: RootState): string | undefined {
  // Wait for the menu of the chosen restaurant, because its prices and the order of its combo items may differ.
  if (state.menu.storeId !== select.user.storeId(state)) return undefined;
  // Don't check for a deal here, because the app also calculates automatic discounts.
  if (select.bag.isDiscountCalculatedByApp(state)) return discountInputs(state);
  // Brands with `ENABLE_PROMO_UI_BRANDS` show the discount only in checkout, and not in the bag.
  return !isBrandIn(ENABLE_PROMO_UI_BRANDS) && select.bag.isDealFulfilled(state) ? discountInputs(state) : undefined;
}

/**
 * True if the stored discount was calculated for another subtotal than the bag has now. The last request may have
 * failed, or the app was closed before the response.
 */
export const isDiscountStale = (state: RootState) =>
  !!getDiscountInputs(state) &&
  Number(select.bag.discount(state).subTotal) !== Number(select.bag.orderableSubtotals(true)(state));

/** Updates the discount when a change of the bag or the menu may have changed it, whichever screen is open. */
export const addRequestDiscountListener: ListenerRegistrar = (startListening, _config, { bag }, { endpoints }) => {
  const selectRequest = endpoints.getRewardsDiscount.select(EBagQueriesFixedCacheKey.BAG_DISCOUNT_DEFAULT);
  const changesLines = isAnyOf(
    bag.actions.addNewItemToBag,
    bag.actions.incrementBagItem,
    bag.actions.decrementBagItem,
    bag.actions.markItemsToRemove,
    bag.actions.undoItemToRemove,
    bag.actions.modifyBag,
    bag.actions.removeOrderedItems,
    bag.actions.removeOfferFromBagAction,
    addOfferToBagAction,
  );

  /**
   * True if a menu was loaded, or if products have sold out or come back. Each of these gives the lines their regular
   * prices, even if the new menu equals the old one.
   */
  const updatesMenu = (action: unknown, state: RootState, before: RootState) =>
    endpoints.getMenuData.matchFulfilled(action)
      ? state.menu.loadedAt !== before.menu.loadedAt
      : // If the products are those of the present menu, some of them have sold out or come back.
        setNewMenuUnavailableProducts.match(action) && action.payload.products === select.menu.products(state);

  /**
   * True if lines have lost their discounted prices, so that the back end must calculate them again. During a payment,
   * the lines keep their prices after a change of the menu.
   */
  const losesLinePrices = (action: unknown, state: RootState, before: RootState) =>
    select.bag.items(state).length > 0 &&
    (changesLines(action) || (updatesMenu(action, state, before) && !select.order.isBeingPaid(state)));

  startListening({
    predicate(action, state, before) {
      if (select.bag.hasAutomaticDiscounts(state)) return losesLinePrices(action, state, before);
      const inputs = getDiscountInputs(state);
      // Don't request a discount when the app has just restored the saved bag, because its discount was saved, too.
      return !!inputs && inputs !== getDiscountInputs(before) && !isFirstRestore(action, state, before);
    },
    async effect(action, { cancelActiveListeners, dispatch, getState, pause }) {
      cancelActiveListeners();
      // Wait a moment, because deals, menus and reorders change the bag in several steps. These then share one request.
      // But if a line of a bag with automatic discounts has changed, request at once: an open checkout only waits for a
      // request that is already in flight.
      const requestsAtOnce = select.bag.hasAutomaticDiscounts(getState()) && changesLines(action);
      if (!requestsAtOnce || selectRequest(getState()).isLoading) await pause(Promise.resolve());
      dispatch(select.bag.isDiscountCalculatedByApp(getState()) ? calculateBagDiscountAction() : getBagDiscount());
    },
  });
};
