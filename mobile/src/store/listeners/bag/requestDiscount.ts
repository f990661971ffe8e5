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
 * Returns a string that changes when the bag needs a new discount. Don't add values that the discount itself changes,
 * or the requests would never end.
 */
const discountInputs = derive(
  [
    select.bag.flatValidBagItems,
    // This count also changes when the customer removes a sold-out dish. `useLineActions` may then delete the discount,
    // so the bag needs a new one.
    select.bag.badgeCount,
    // A new discount doesn't change the bag's offers, nor its subtotal at menu prices (`true`).
    select.bag.appliedDiscounts,
    select.bag.orderableSubtotals(true),
    select.user.storeId,
  ],
  (units, count, offers, subtotal, storeId) =>
    [storeId, subtotal, count, ...offers.map(({ id }) => id), ...[...units].sort()].join(),
);

function getDiscountInputs(state: RootState): string | undefined {
  // Return `undefined` (request nothing) until the chosen restaurant's menu has loaded. The previous restaurant's menu
  // may have other prices.
  if (state.menu.storeId !== select.user.storeId(state)) return undefined;
  // If the app calculates the discount itself, let it do so even without a deal. The store can have automatic
  // discounts, which need no deal.
  if (select.bag.isDiscountCalculatedByApp(state)) return discountInputs(state);
  // The brands in `ENABLE_PROMO_UI_BRANDS` show the discount only in checkout, so don't request it for the bag.
  return !isBrandIn(ENABLE_PROMO_UI_BRANDS) && select.bag.isDealFulfilled(state) ? discountInputs(state) : undefined;
}

/** True if the discount for the bag's present subtotal is missing, for example because the last request has failed. */
export const isDiscountStale = (state: RootState) =>
  !!getDiscountInputs(state) &&
  Number(select.bag.discount(state).subTotal) !== Number(select.bag.orderableSubtotals(true)(state));

/**
 * Decides when the bag needs a new discount, for example after the bag or the menu has changed. Then dispatches
 * `getBagDiscount`, or `calculateBagDiscountAction` if the app calculates the discount itself.
 */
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
   * True if the menu or its sold-out products have changed. The app then resets the prices in the bag to those of the
   * menu.
   */
  const updatesMenu = (action: unknown, state: RootState, before: RootState) =>
    endpoints.getMenuData.matchFulfilled(action)
      ? state.menu.loadedAt !== before.menu.loadedAt
      : // If the products are those of the present menu, some of them have sold out or come back.
        setNewMenuUnavailableProducts.match(action) && action.payload.products === select.menu.products(state);

  /** True if the back end must calculate the lines' discounted prices again. */
  const losesLinePrices = (action: unknown, state: RootState, before: RootState) =>
    select.bag.items(state).length > 0 &&
    // During a payment, don't request a discount for a changed menu, because the customer has already approved the
    // price.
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
      // Request the discount for changed lines at once, without the pause below. During the pause, checkout could
      // request the order's price with the old discount.
      const requestsAtOnce =
        select.bag.hasAutomaticDiscounts(getState()) && changesLines(action) && !selectRequest(getState()).isLoading;
      // During this short pause, another change can cancel this request. A deal or reorder changes the bag several
      // times, but needs only one request.
      if (!requestsAtOnce) await pause(Promise.resolve());
      dispatch(select.bag.isDiscountCalculatedByApp(getState()) ? calculateBagDiscountAction() : getBagDiscount());
    },
  });
};
