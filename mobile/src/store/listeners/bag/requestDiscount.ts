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
 * What a discount depends on, as a text. An answer may split, join and reorder the lines, which must not count as a
 * change, or each answer would start the next call. The removal of a sold-out dish must count, since whatever is removed, the
 * bag also drops a discount on the whole order.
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
  // Another restaurant may have other prices, and the items of its combos in another order. Only its menu tells.
  if (state.menu.storeId !== select.user.storeId(state)) return undefined;
  // The phone also works out automatic discounts, which need no deal.
  if (select.bag.isDiscountCalculatedByApp(state)) return discountInputs(state);
  // The bag of a brand with this switch shows no discount; checkout does.
  return !isBrandIn(ENABLE_PROMO_UI_BRANDS) && select.bag.isDealFulfilled(state) ? discountInputs(state) : undefined;
}

/** The last answer may have failed, or the app was left before it came. */
export const isDiscountStale = (state: RootState) =>
  !!getDiscountInputs(state) &&
  Number(select.bag.discount(state).subTotal) !== Number(select.bag.orderableSubtotals(true)(state));

/** Keeps the discount in step with the bag, whichever screen is open. */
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

  /** Both give the lines their regular prices, also when the newly loaded menu equals the old one. */
  const updatesMenu = (action: unknown, state: RootState, before: RootState) =>
    endpoints.getMenuData.matchFulfilled(action)
      ? state.menu.loadedAt !== before.menu.loadedAt
      : // Of the menu that is there already, something has sold out or come back.
        setNewMenuUnavailableProducts.match(action) && action.payload.products === select.menu.products(state);

  /** Where the back end prices each line, also an equal bag needs its prices again. A payment keeps those it began with. */
  const losesLinePrices = (action: unknown, state: RootState, before: RootState) =>
    select.bag.items(state).length > 0 &&
    (changesLines(action) || (updatesMenu(action, state, before) && !select.order.isBeingPaid(state)));

  startListening({
    predicate(action, state, before) {
      if (select.bag.hasAutomaticDiscounts(state)) return losesLinePrices(action, state, before);
      const inputs = getDiscountInputs(state);
      // The saved discount comes back together with its bag.
      return !!inputs && inputs !== getDiscountInputs(before) && !isFirstRestore(action, state, before);
    },
    async effect(action, { cancelActiveListeners, dispatch, getState, pause }) {
      cancelActiveListeners();
      // Deals, menus and reorders change the bag in several steps, which share a call. An open checkout waits only for
      // one that runs already, so a changed line asks at once unless there is one.
      const requestsAtOnce = select.bag.hasAutomaticDiscounts(getState()) && changesLines(action);
      if (!requestsAtOnce || selectRequest(getState()).isLoading) await pause(Promise.resolve());
      dispatch(select.bag.isDiscountCalculatedByApp(getState()) ? calculateBagDiscountAction() : getBagDiscount());
    },
  });
};
