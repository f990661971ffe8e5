import {
  type ListenerApi,
  type ListenerRegistrar,
  type RootState,
  type Slices,
  sumOf,
  type TallyResponse,
} from '@corvane/core';
import { logBeginCheckout, logBeginCheckoutEvent } from '../../../analytics/events/checkout';
import { getProductDataFiller } from '../../../analytics/productData/getProductDataFiller';
import { isBrandIn } from '../../../config/brand';
import { NOBIX_SPECIFIC_EVENTS } from '../../../config/features/analytics';
import { SELECT_DEFAULT_PICKUP_OPTION } from '../../../config/features/checkout';
import { select } from '../../select/select';

function settlePickupOption({ checkout }: Slices, { dispatch, getState }: ListenerApi) {
  const state = getState();
  const option = select.checkout.selectedOptionForPickUp(state) ?? select.checkout.usablePickupOptions(state)[0];
  if (option) dispatch(checkout.actions.setOptionForPickUp(option));
}

function reportCheckout(tally: TallyResponse, state: RootState) {
  const { storeId, ...place } = select.analytics.customerDataPlace(state);
  const allProducts = select.menu.products(state);
  const mParticleCheckoutParams = { tallyResponse: tally, allProducts, store_id: storeId, ...place };
  if (!isBrandIn(NOBIX_SPECIFIC_EVENTS)) {
    logBeginCheckout(mParticleCheckoutParams, select.analytics.checkoutProgressData(state));
    return;
  }
  logBeginCheckoutEvent({
    productDataFiller: getProductDataFiller(select.analytics.productContext(state)),
    items: select.bag.itemsWithValidity(state),
    orderItems: tally.items,
    discounts: tally.discounts,
    products: allProducts,
    subTotal: tally.subTotal - sumOf(tally.discounts, ({ amount }) => amount),
    favoriteItems: select.favoriteItems.list(state),
    mParticleCheckoutParams,
    storeId,
    handoffType: select.user.orderOption(state),
  });
}

export const addOnTallySuccessListener: ListenerRegistrar = (startListening, _config, slices, { endpoints }) =>
  startListening({
    matcher: endpoints.postTally.matchFulfilled,
    effect({ payload: tally, meta }, api) {
      const state = api.getState();
      if (!select.tally.isLatestRequest(meta.requestId)(state) || !select.tally.isPriced(state)) return;
      if (isBrandIn(SELECT_DEFAULT_PICKUP_OPTION)) settlePickupOption(slices, api);
      reportCheckout(tally, api.getState());
    },
  });
