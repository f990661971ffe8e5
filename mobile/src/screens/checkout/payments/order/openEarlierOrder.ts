import type { CoreDispatch } from '@corvane/core';
import { slices } from '../../../../store/appStore';
import { announcePlacedOrder } from '../../../../store/listeners/order/announcePlacedOrder';
import { cancelPendingPages } from '../../../../store/pendingPages';
import { openOrderDetails } from '../../../../utils/orders/openOrder';
import { isOpenInCheckout } from './checkoutNavigation';

/**
 * Shows an earlier, pending order that turned out to be placed when the customer paid for the next one. The new payment
 * has ended without a charge. Opens the earlier order if checkout is still open, and tells the customer about it.
 */
export const openEarlierOrder = (orderId: string) => (dispatch: CoreDispatch) => {
  if (isOpenInCheckout('CHECKOUT')) {
    dispatch(cancelPendingPages(slices));
    openOrderDetails({ orderId });
  }
  dispatch(announcePlacedOrder(orderId, 'checkout.earlierOrderPlaced'));
};
