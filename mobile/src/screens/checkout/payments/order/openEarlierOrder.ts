import type { CoreDispatch } from '@corvane/core';
import { slices } from '../../../../store/appStore';
import { tellOfFoundOrder } from '../../../../store/listeners/order/foundOrder';
import { dropWaitingPages } from '../../../../store/waitingPages';
import { openOrderDetails } from '../../../../utils/orders/openOrder';
import { isOpenInCheckout } from './checkoutNavigation';

/** Ends a payment that has charged nothing yet: an order whose answer never came turned out to be placed. */
export const openEarlierOrder = (orderId: string) => (dispatch: CoreDispatch) => {
  if (isOpenInCheckout('CHECKOUT')) {
    dispatch(dropWaitingPages(slices));
    openOrderDetails({ orderId });
  }
  dispatch(tellOfFoundOrder(orderId, 'checkout.earlierOrderPlaced'));
};
