import {
  EPickUpOptions,
  isEmptyRecord,
  type ListenerApi,
  type ListenerRegistrar,
  prepareForTallyRequest,
  type RootState,
  type Slices,
  setBagItems,
} from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_PICKUP_OPTIONS, SELECT_DEFAULT_PICKUP_OPTION } from '../../../config/features/checkout';
import { select } from '../../select/select';
import { takeDiscountedPrices } from '../bag/serverDiscount';

/** The option that the app chooses for the customer, if any. */
function presetPickupOption(state: RootState): EPickUpOptions | undefined {
  const usable = select.checkout.usablePickupOptions(state);
  if (select.checkout.availablePickUpOptions(state).length === 1) return usable[0];
  const hasDefault = isBrandIn(SELECT_DEFAULT_PICKUP_OPTION) && isEmptyRecord(select.tally.tallyOriginal(state));
  return hasDefault && usable.includes(EPickUpOptions.PICKUP) ? EPickUpOptions.PICKUP : undefined;
}

function setPickupOption({ checkout }: Slices, { dispatch, getState }: ListenerApi) {
  const state = getState();
  const option = presetPickupOption(state) ?? select.checkout.selectedOptionForPickUp(state);
  dispatch(checkout.actions.setOptionForPickUp(option));
}

function refreshPrices(api: ListenerApi) {
  const state = api.getState();
  if (select.bag.isDiscountAutomatic(state) && select.bag.discountBagItems(state).length > 0) {
    return takeDiscountedPrices(api);
  }
  // Where the phone works the discount out, this also starts that.
  api.dispatch(setBagItems(select.menu.priceLines(state)(select.bag.itemsWithValidity(state))));
}

/** An effect that gives `undefined` can't wait, and the pricing call reads its body from the state right afterwards. */
export const addPrepareForTallyListener: ListenerRegistrar = (startListening, _config, slices) =>
  startListening({
    actionCreator: prepareForTallyRequest,
    effect(_action, api): undefined {
      if (isBrandIn(BRANDS_WITH_PICKUP_OPTIONS)) setPickupOption(slices, api);
      // A price that is only renewed leaves what the customer types on a payment page meanwhile.
      if (!select.tally.hasSeenPrice(api.getState())) api.dispatch(slices.payment.actions.resetPaymentData());
      refreshPrices(api);
    },
  });
