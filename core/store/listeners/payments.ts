import { coreSelect } from '../../select/coreSelect';
import { initiatePostOrderRequest } from '../actions/order';
import { addGiftCardPrepaid, payAtLocation, prepareSavedGiftCardsAction } from '../actions/payments';
import type { ListenerRegistrar } from '../ListenerRegistrar';

const addPayAtLocationListener: ListenerRegistrar = (startListening, _config, slices) =>
  startListening({
    actionCreator: payAtLocation,
    effect({ payload: { paymentType, timestamp } }, { dispatch }) {
      dispatch(slices.payment.actions.setPayAtLocation(paymentType));
      dispatch(initiatePostOrderRequest({ timestamp }));
    },
  });

const addPrepareSavedGiftCardListener: ListenerRegistrar = (startListening) =>
  startListening({
    actionCreator: prepareSavedGiftCardsAction,
    effect(_action, { dispatch, getState }) {
      for (const { balance, number, nickname } of coreSelect.user.giftCards(getState())) {
        if (!balance?.value) continue;
        dispatch(addGiftCardPrepaid({ data: { balanceValue: balance.value, maskedCardNumber: number, nickname } }));
      }
    },
  });

export const corePaymentListeners = [addPayAtLocationListener, addPrepareSavedGiftCardListener];
