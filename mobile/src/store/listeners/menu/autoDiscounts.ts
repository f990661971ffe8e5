import {
  isDeepEqual,
  type ListenerRegistrar,
  type Offer,
  resetHappyHourPrices,
  withAutoDiscounts,
} from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_AUTO_DISCOUNTS } from '../../../config/features/offers';
import { select } from '../../select/select';
import { isFirstRestore } from '../isFirstRestore';

/** The menu's happy-hour prices result from the automatic discounts. */
export const addApplyAutoDiscountsOnMenuListener: ListenerRegistrar = (
  startListening,
  _config,
  { menu },
  { endpoints },
) => {
  const hasAutoDiscounts = isBrandIn(BRANDS_WITH_AUTO_DISCOUNTS);
  let discountsOnMenu: Offer[] = [];

  const loadsMenuWithoutDiscounts = (action: unknown) =>
    endpoints.getMenuData.matchFulfilled(action) && !action.meta.arg.originalArgs.includeAutoDiscounts;

  startListening({
    predicate: (action, state, before) =>
      !isDeepEqual(select.user.activeAutoDiscounts(state), discountsOnMenu) ||
      // A menu may have been loaded without discounts, and the discounts of a restored menu may have ended.
      (hasAutoDiscounts && (loadsMenuWithoutDiscounts(action) || isFirstRestore(action, state, before))),
    effect(_action, { dispatch, getState }) {
      const state = getState();
      discountsOnMenu = select.user.activeAutoDiscounts(state);
      dispatch(menu.actions.setProducts(withAutoDiscounts(resetHappyHourPrices(select.menu.products(state)), state)));
    },
  });
};
