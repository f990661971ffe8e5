import type { CoreDispatch } from '@corvane/core';
import { slices } from '../../../../store/appStore';
import { tellOfFoundOrder } from '../../../../store/listeners/order/foundOrder';
import { dropWaitingPages } from '../../../../store/waitingPages';
import { openOrderDetails } from '../../../../utils/orders/openOrder';
import { isOpenInCheckout } from './checkoutNavigation';

/**
 * Called if the pending order turns out to be placed when the customer pays for the next one. The new payment has ended
 * without a charge. Opens the earlier order if checkout is still open, and tells the customer about it.
 */
export const openEarlierOrder = (orderId: string) => (dispatch: CoreDispatch) => {
  if (isOpenInCheckout('CHECKOUT')) {
    dispatch(dropWaitingPages(slices));
    openOrderDetails({ orderId });
  }
  dispatch(tellOfFoundOrder(orderId, 'checkout.earlierOrderPlaced'));
};
