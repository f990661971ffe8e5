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

/** A change of this string requests a new discount. Don't add values that the discount itself changes. */
const discountInputs = derive(
  [
    select.bag.flatValidBagItems,
    // The count also changes when a sold-out dish is removed. `useLineActions` may then delete the discount.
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
  // Until the chosen restaurant's menu has loaded, the prices may be those of the previous restaurant.
  if (state.menu.storeId !== select.user.storeId(state)) return undefined;
  // The store can have automatic discounts, which need no deal.
  if (select.bag.isDiscountCalculatedByApp(state)) return discountInputs(state);
  // The brands in `ENABLE_PROMO_UI_BRANDS` only show the discount in checkout.
  return !isBrandIn(ENABLE_PROMO_UI_BRANDS) && select.bag.isDealFulfilled(state) ? discountInputs(state) : undefined;
}

/** Also true after a failed request. */
export const isDiscountStale = (state: RootState) =>
  !!getDiscountInputs(state) &&
  Number(select.bag.discount(state).subTotal) !== Number(select.bag.orderableSubtotals(true)(state));

/** Dispatches `getBagDiscount`, or `calculateBagDiscountAction` if the app calculates the discount itself. */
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

  /** A change of the menu or its sold-out products resets the bag's prices to those of the menu. */
  const updatesMenu = (action: unknown, state: RootState, before: RootState) =>
    endpoints.getMenuData.matchFulfilled(action)
      ? state.menu.loadedAt !== before.menu.loadedAt
      : // If the products are those of the present menu, some of them have sold out or come back.
        setNewMenuUnavailableProducts.match(action) && action.payload.products === select.menu.products(state);

  /** If true, the back end must calculate the lines' discounted prices again. */
  const losesLinePrices = (action: unknown, state: RootState, before: RootState) =>
    select.bag.items(state).length > 0 &&
    // During a payment, ignore a changed menu, because the customer has already approved the price.
    (changesLines(action) || (updatesMenu(action, state, before) && !select.order.isBeingPaid(state)));

  startListening({
    predicate(action, state, before) {
      if (select.bag.hasAutomaticDiscounts(state)) return losesLinePrices(action, state, before);
      const inputs = getDiscountInputs(state);
      // After a restart, no request is needed, because the app has saved the discount together with the bag.
      return !!inputs && inputs !== getDiscountInputs(before) && !isFirstRestore(action, state, before);
    },
    async effect(action, { cancelActiveListeners, dispatch, getState, pause }) {
      cancelActiveListeners();
      // After the pause below, checkout could already have requested the order's price with the old discount.
      const requestsAtOnce =
        select.bag.hasAutomaticDiscounts(getState()) && changesLines(action) && !selectRequest(getState()).isLoading;
      // A deal or reorder changes the bag several times. During this pause, the next change cancels this request.
      if (!requestsAtOnce) await pause(Promise.resolve());
      dispatch(select.bag.isDiscountCalculatedByApp(getState()) ? calculateBagDiscountAction() : getBagDiscount());
    },
  });
};
