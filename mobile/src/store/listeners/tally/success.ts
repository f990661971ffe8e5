import { type ListenerRegistrar, type RootState, sumOf, type TallyResponse } from '@corvane/core';
import { logBeginCheckout, logBeginCheckoutEvent } from '../../../analytics/events/checkout';
import { getProductDataFiller } from '../../../analytics/productData/getProductDataFiller';
import { isBrandIn } from '../../../config/brand';
import { NOBIX_SPECIFIC_EVENTS } from '../../../config/features/analytics';
import { select } from '../../select/select';

function reportCheckout(tally: TallyResponse, state: RootState) {
  const { storeId, ...place } = select.analytics.storeForCustomerData(state);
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

export const addOnTallySuccessListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({
    matcher: endpoints.postTally.matchFulfilled,
    effect({ payload: tally, meta }, { getState }) {
      const state = getState();
      if (!select.tally.isLatestRequest(meta.requestId)(state) || !select.tally.hasCurrentPrice(state)) return;
      reportCheckout(tally, state);
    },
  });
