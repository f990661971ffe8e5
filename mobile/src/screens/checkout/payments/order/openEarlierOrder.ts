import type { CoreDispatch } from '@corvane/core';
import { slices } from '../../../../store/appStore';
import { announcePlacedOrder } from '../../../../store/listeners/order/announcePlacedOrder';
import { cancelPendingPages } from '../../../../store/pendingPages';
import { openOrderDetails } from '../../../../utils/orders/openOrder';
import { isOpenInCheckout } from './checkoutNavigation';

/**
 * Tells the customer that an earlier order with an unknown outcome was placed after all. The app finds this out when
 * the customer wants to pay for a new order, and doesn't send the new one. If checkout is still open, also opens the
 * details of the earlier order.
 */
export const openEarlierOrder = (orderId: string) => (dispatch: CoreDispatch) => {
  if (isOpenInCheckout('CHECKOUT')) {
    dispatch(cancelPendingPages(slices));
    openOrderDetails({ orderId });
  }
  dispatch(announcePlacedOrder(orderId, 'checkout.earlierOrderPlaced'));
};
