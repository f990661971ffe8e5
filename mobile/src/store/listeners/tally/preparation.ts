import { type ListenerApi, type ListenerRegistrar, prepareForTallyRequest, setBagItems } from '@corvane/core';
import { select } from '../../select/select';
import { applyDiscountedPrices } from '../bag/serverDiscount';

function refreshPrices(api: ListenerApi) {
  const state = api.getState();
  if (select.bag.hasAutomaticDiscounts(state) && select.bag.discountBagItems(state).length > 0) {
    return applyDiscountedPrices(api);
  }
  // `addCalculateBagDiscountListener` reacts to `setBagItems`, so don't calculate the discount here.
  api.dispatch(setBagItems(select.menu.priceLines(state)(select.bag.itemsWithValidity(state))));
}

/** Must be synchronous, because the price request reads the bag's prices at once. */
export const addPrepareForTallyListener: ListenerRegistrar = (startListening, _config, slices) =>
  startListening({
    actionCreator: prepareForTallyRequest,
    // The return type `undefined` forbids an `async` function, which could update the prices too late.
    effect(_action, api): undefined {
      // After the customer has seen a price, a payment page may need this data.
      if (!select.tally.hasSeenPrice(api.getState())) api.dispatch(slices.payment.actions.resetPaymentData());
      refreshPrices(api);
    },
  });
