import { type ListenerApi, type ListenerRegistrar, prepareForTallyRequest, setBagItems } from '@corvane/core';
import { select } from '../../select/select';
import { applyDiscountedPrices } from '../bag/serverDiscount';

function refreshPrices(api: ListenerApi) {
  const state = api.getState();
  if (select.bag.hasAutomaticDiscounts(state) && select.bag.discountBagItems(state).length > 0) {
    return applyDiscountedPrices(api);
  }
  // Where the phone works the discount out, this also starts that.
  api.dispatch(setBagItems(select.menu.priceLines(state)(select.bag.itemsWithValidity(state))));
}

/** An effect that gives `undefined` can't wait, and the pricing call reads its body from the state right afterwards. */
export const addPrepareForTallyListener: ListenerRegistrar = (startListening, _config, slices) =>
  startListening({
    actionCreator: prepareForTallyRequest,
    effect(_action, api): undefined {
      // A price that is only renewed leaves what the customer types on a payment page meanwhile.
      if (!select.tally.hasSeenPrice(api.getState())) api.dispatch(slices.payment.actions.resetPaymentData());
      refreshPrices(api);
    },
  });
