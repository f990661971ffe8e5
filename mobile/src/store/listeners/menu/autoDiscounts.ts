import {
  isDeepEqual,
  type ListenerRegistrar,
  type Offer,
  resetHappyHourPrices,
  withAutoDiscounts,
} from '@corvane/core';
import { select } from '../../select/select';

/** Keeps the menu's happy-hour prices in step with the automatic discounts that are running. */
export const addApplyAutoDiscountsOnMenu: ListenerRegistrar = (startListening, _config, { menu }) => {
  // The state before an action would not do: read at the same minute, it never shows that an hour has begun or ended.
  let onMenu: Offer[] = [];

  startListening({
    predicate: (_action, state) => !isDeepEqual(select.user.activeAutoDiscounts(state), onMenu),
    effect(_action, { dispatch, getState }) {
      const state = getState();
      onMenu = select.user.activeAutoDiscounts(state);
      dispatch(menu.actions.setProducts(withAutoDiscounts(resetHappyHourPrices(select.menu.products(state)), state)));
    },
  });
};
