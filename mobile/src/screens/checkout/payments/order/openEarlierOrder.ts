import type { CoreDispatch } from '@corvane/core';
import { slices } from '../../../../store/appStore';
import { announcePlacedOrder } from '../../../../store/listeners/order/announcePlacedOrder';
import { cancelPendingPages } from '../../../../store/pendingPages';
import { openOrderDetails } from '../../../../utils/orders/openOrder';
import { isOpenInCheckout } from './checkoutNavigation';

/**
 * Opens an earlier order that was placed after all, and tells the customer so. If checkout was closed, only tells the
 * customer.
 */
export const openEarlierOrder = (orderId: string) => (dispatch: CoreDispatch) => {
  if (isOpenInCheckout('CHECKOUT')) {
    dispatch(cancelPendingPages(slices));
    openOrderDetails({ orderId });
  }
  dispatch(announcePlacedOrder(orderId, 'checkout.earlierOrderPlaced'));
};
