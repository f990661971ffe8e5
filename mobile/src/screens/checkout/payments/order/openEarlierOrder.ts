import type { CoreDispatch } from '@corvane/core';
import { slices } from '../../../../store/appStore';
import { announcePlacedOrder } from '../../../../store/listeners/order/announcePlacedOrder';
import { cancelPendingPages } from '../../../../store/pendingPages';
import { openOrderDetails } from '../../../../utils/orders/openOrder';
import { isOpenInCheckout } from './checkoutNavigation';

/**
 * Tells the customer that an earlier order with unknown outcome was placed after all. If checkout is open, also opens
 * this order's details.
 */
export const openEarlierOrder = (orderId: string) => (dispatch: CoreDispatch) => {
  if (isOpenInCheckout('CHECKOUT')) {
    dispatch(cancelPendingPages(slices));
    openOrderDetails({ orderId });
  }
  dispatch(announcePlacedOrder(orderId, 'checkout.earlierOrderPlaced'));
};
