import type { CoreDispatch } from '@corvane/core';
import { slices } from '../../../../store/appStore';
import { announcePlacedOrder } from '../../../../store/listeners/order/announcePlacedOrder';
import { cancelPendingPages } from '../../../../store/pendingPages';
import { openOrderDetails } from '../../../../utils/orders/openOrder';
import { isOpenInCheckout } from './checkoutNavigation';

/** For an order with unknown outcome that was placed after all. Opens its details only if checkout is open. */
export const openEarlierOrder = (orderId: string) => (dispatch: CoreDispatch) => {
  if (isOpenInCheckout('CHECKOUT')) {
    dispatch(cancelPendingPages(slices));
    openOrderDetails({ orderId });
  }
  dispatch(announcePlacedOrder(orderId, 'checkout.earlierOrderPlaced'));
};
