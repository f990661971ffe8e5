import {
  type CoreApi,
  clearAllOrders,
  type ListenerApi,
  type ListenerRegistrar,
  type PendingOrder,
  type StoreState,
  textAt,
} from '@corvane/core';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { createAction } from '@reduxjs/toolkit';
import { t } from '../../../locales/t';
import { isAtFirstScreen, stacksOverTabs } from '../../../utils/navigation/openTab';
import { openOrderDetails } from '../../../utils/orders/openOrder';
import { unknownOrderText } from '../../../utils/orders/unknownOrderText';
import { select } from '../../select/select';
import { isFirstRestore } from '../isFirstRestore';
import { tellOfFoundOrder } from './foundOrder';

const ASK_AGAIN_AFTER_MS = 20_000;

/** Whatever refreshes the orders also wants to know about one whose answer never came. */
export const askForUnfinishedOrder = createAction('order/askForUnfinished');

/** A payment asks for the order before it by itself, and tells what came of both. */
const isUnknown = (state: StoreState) => select.order.paymentStage(state) === 'unknown';

/** Checkout lies over the bag too, and closes when its dishes are gone. Whoever has opened another page stays there. */
const isAtEmptyBag = (state: StoreState) =>
  isAtFirstScreen('BAG_STACK') &&
  stacksOverTabs().every(({ name }) => name === 'CHECKOUT_STACK') &&
  select.bag.itemsWithValidity(state).length === 0;

/** Ends when it is known what became of the order. A payment and a sign-out end it, too, by cancelling the listener. */
async function askUntilKnown(pending: PendingOrder, { endpoints }: CoreApi, api: ListenerApi, isAfterStart: boolean) {
  const nextTurn = () => api.take(askForUnfinishedOrder.match, ASK_AGAIN_AFTER_MS);
  // A payment without an outcome has just asked for half a minute, and has told the customer.
  let isTold = !isAfterStart;
  if (isTold) await nextTurn();

  while (true) {
    // A customer who comes back while the app still asks in vain does not wait for another turn.
    const askAgain = nextTurn();
    const asking = api.dispatch(endpoints.resumeOrder.initiate(pending, { track: false }));
    api.signal.addEventListener('abort', () => asking.abort());
    const { data: order, error } = await asking;
    if (order !== undefined) return order;
    if (!isTold && textAt(error, 'status') === 'FETCH_ERROR') showToast(unknownOrderText(), EToastTypes.ERROR);
    isTold = true;
    await askAgain;
  }
}

export const addUnfinishedOrderListener: ListenerRegistrar = (startListening, _config, _slices, queryApi) => {
  startListening({
    predicate: (_action, state, before) => isUnknown(state) !== isUnknown(before),
    async effect(action, api) {
      const { dispatch, getState } = api;
      const isAfterStart = isFirstRestore(action, getState(), api.getOriginalState());
      api.cancelActiveListeners();
      const { pending } = getState().order;
      if (!pending || !isUnknown(getState())) return;

      const order = await askUntilKnown(pending, queryApi, api, isAfterStart);
      if (!order) return showToast(t('checkout.orderNotPlaced'), EToastTypes.ERROR);
      if (isAtEmptyBag(getState())) openOrderDetails({ orderId: order.orderId });
      dispatch(tellOfFoundOrder(order.orderId, 'checkout.orderFound'));
    },
  });

  startListening({
    actionCreator: clearAllOrders,
    effect(_action, { getOriginalState }) {
      if (isUnknown(getOriginalState())) showToast(unknownOrderText(false), EToastTypes.ERROR);
    },
  });
};
