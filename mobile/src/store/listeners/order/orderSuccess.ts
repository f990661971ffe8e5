import { type ListenerRegistrar, orderParseSuccess } from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { NOBIX_SPECIFIC_EVENTS } from '../../../config/features/analytics';
import { REFETCH_ONCE } from '../refetchOptions';
import { sendCheckoutPurchaseEvent, sendConversionEvents, sendPurchaseEvent } from './purchaseEvents';

/** Logs the purchase. If the order has subscribed the customer to e-mails, also refetches the profile. */
export const addPostOrderSuccessListener: ListenerRegistrar = (startListening, _config, { userData }, { endpoints }) =>
  startListening({
    actionCreator: orderParseSuccess,
    effect({ payload: placed }, { dispatch, getState }) {
      const state = getState();
      if (placed.orderData.marketingSignup && !placed.hasSessionEnded) {
        dispatch(userData.actions.setEmailSubscribed(true));
        void dispatch(endpoints.getUserInfo.initiate(undefined, REFETCH_ONCE));
      }
      sendConversionEvents(placed, state);
      if (isBrandIn(NOBIX_SPECIFIC_EVENTS)) sendPurchaseEvent(placed, state);
      else sendCheckoutPurchaseEvent(placed, state);
    },
  });
