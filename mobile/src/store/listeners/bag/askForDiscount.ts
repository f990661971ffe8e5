import {
  calculateBagDiscountAction,
  derive,
  getBagDiscount,
  type ListenerRegistrar,
  type RootState,
} from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { ENABLE_PROMO_UI_BRANDS } from '../../../config/features/offers';
import { select } from '../../select/select';
import { isFirstRestore } from '../isFirstRestore';

/**
 * What a discount depends on, as a text. An answer may split, join and reorder the lines, which must not count as a
 * change, or each answer would start the next call.
 */
const discountQuestion = derive(
  [select.bag.flatValidBagItems, select.bag.appliedDiscounts, select.bag.subtotals(true), select.user.storeId],
  (units, offers, subtotal, storeId) => [storeId, subtotal, ...offers.map(({ id }) => id), ...[...units].sort()].join(),
);

function openQuestion(state: RootState): string | undefined {
  // Every change of such a bag is priced anyway.
  if (select.bag.isDiscountAutomatic(state)) return undefined;
  // The phone also works out automatic discounts, which need no deal.
  if (select.bag.isDiscountWorkedOutOnPhone(state)) return discountQuestion(state);
  // The bag of a brand with this switch shows no discount; checkout does.
  return !isBrandIn(ENABLE_PROMO_UI_BRANDS) && select.bag.isDealFulfilled(state) ? discountQuestion(state) : undefined;
}

/** Keeps the discount in step with the bag, whichever screen is open. */
export const addAskForDiscountListener: ListenerRegistrar = (startListening) =>
  startListening({
    predicate(action, state, before) {
      const question = openQuestion(state);
      // The saved discount comes back together with its bag.
      return !!question && question !== openQuestion(before) && !isFirstRestore(action, state, before);
    },
    async effect(_action, { cancelActiveListeners, dispatch, getState, pause }) {
      // One press may change the bag in several steps.
      cancelActiveListeners();
      await pause(Promise.resolve());
      dispatch(select.bag.isDiscountWorkedOutOnPhone(getState()) ? calculateBagDiscountAction() : getBagDiscount());
    },
  });
