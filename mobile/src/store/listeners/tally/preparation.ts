import { type ListenerApi, type ListenerRegistrar, prepareForTallyRequest, setBagItems } from '@corvane/core';
import { select } from '../../select/select';
import { applyDiscountedPrices } from '../bag/serverDiscount';

function refreshPrices(api: ListenerApi) {
  const state = api.getState();
  if (select.bag.hasAutomaticDiscounts(state) && select.bag.discountBagItems(state).length > 0) {
    return applyDiscountedPrices(api);
  }
  // Only update the prices here, not the discount. If the app must calculate the discount,
  // `addCalculateBagDiscountListener` does so after `setBagItems`.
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
      // Delete old payment data if `hasSeenPrice` is false, for example after a change of the restaurant. If it is
      // true, keep the data, because the customer may be entering it on a payment page.
      if (!select.tally.hasSeenPrice(api.getState())) api.dispatch(slices.payment.actions.resetPaymentData());
      refreshPrices(api);
    },
  });
