/*
 * Recalculates the bag's discount in the app when a calculation is requested or the lines are set.
 * The effect separates sold-out lines from orderable ones, discounts only the latter, then stores
 * both groups together, followed by the remaining results of the calculation.
 */
import { calculateBagDiscountAction, type ListenerRegistrar, type RootState, setBagItems } from '@corvane/core';
import type { Action } from '@reduxjs/toolkit';
import { mergeEqualBagItems } from '../../../utils/bag/mergeEqualBagItems';
import { updateBagItemsPrices } from '../../../utils/bag/refreshPrices';
import { calculateBagDiscountHelper } from '../../../utils/offers/calculateDiscount';
import { convertToDiscountBagItems } from '../../../utils/offers/discountLines';
import { select } from '../../select/select';
import { replaceValidLines, reservedLineIds } from './replaceValidLines';

/** The listener below sets lines with `forceSet`. If it also reacted to this, it would loop endlessly. */
const needsDiscount = (action: Action, state: RootState): boolean =>
  (calculateBagDiscountAction.match(action) || (setBagItems.match(action) && !action.meta?.forceSet)) &&
  select.bag.isDiscountCalculatedByApp(state);

/**
 * While the deal's conditions aren't met this gives undefined, so the calculation gets no applied
 * deal but still receives the automatic discounts.
 */
const metDeal = (state: RootState) =>
  select.bag.isDealFulfilled(state) ? select.bag.appliedDiscounts(state)[0] : undefined;

export const addCalculateBagDiscountListener: ListenerRegistrar = (startListening, _config, { bag }) =>
  startListening({
    predicate: needsDiscount,
    effect(_action, { dispatch, getState }) {
      const state = getState();
      const products = select.menu.products(state);
      const orderable = select.bag.orderableItems(state);
      // `includes` compares references, so both selectors must return the same line objects. A
      // copied line would count as sold out and enter the bag twice.
      const soldOut = select.bag.validBagItems(state).filter((line) => !orderable.includes(line));
      // Merging first rejoins lines that an earlier discount split. Sold-out lines skip the
      // calculation, so their ids are passed as reserved.
      const { bagItems, ...discount } = calculateBagDiscountHelper({
        appliedDiscount: metDeal(state),
        allBagItems: convertToDiscountBagItems(mergeEqualBagItems(orderable)),
        products,
        subTotal: select.bag.orderableSubtotals(true)(state),
        reservedIds: [...reservedLineIds(state), ...soldOut.map(({ lineItemId }) => lineItemId)],
        autoDiscounts: select.user.activeAutoDiscounts(state),
        locationDiscountDown: select.user.store(state)?.metadata?.locationDiscountDown ?? false,
      });
      const atMenuPrices = updateBagItemsPrices(soldOut, products);
      dispatch(replaceValidLines([...bagItems, ...atMenuPrices], state));
      dispatch(bag.actions.setCalculatedBagDiscount(discount));
    },
  });
