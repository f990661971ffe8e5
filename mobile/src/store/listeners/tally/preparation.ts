import { type ListenerApi, type ListenerRegistrar, prepareForTallyRequest, setBagItems } from '@corvane/core';
import { select } from '../../select/select';
import { applyDiscountedPrices } from '../bag/serverDiscount';

function refreshPrices(api: ListenerApi) {
  const state = api.getState();
  if (select.bag.hasAutomaticDiscounts(state) && select.bag.discountBagItems(state).length > 0) {
    return applyDiscountedPrices(api);
  }
  // Don't calculate the discount here. `addCalculateBagDiscountListener` does this after `setBagItems`, unless the back
  // end calculates the discount.
  api.dispatch(setBagItems(select.menu.priceLines(state)(select.bag.itemsWithValidity(state))));
}

/**
 * Updates the bag's prices and resets old payment data before a price request. Must be synchronous, because the request
 * reads the prices at once.
 */
export const addPrepareForTallyListener: ListenerRegistrar = (startListening, _config, slices) =>
  startListening({
    actionCreator: prepareForTallyRequest,
    // With the return type `undefined`, TypeScript rejects an `async` function here. Such a function could update the
    // prices too late.
    effect(_action, api): undefined {
      // If the customer hasn't seen this order's price yet, reset old payment data. Later, a payment page may need the
      // data.
      if (!select.tally.hasSeenPrice(api.getState())) api.dispatch(slices.payment.actions.resetPaymentData());
      refreshPrices(api);
    },
  });
