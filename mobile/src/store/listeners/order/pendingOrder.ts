import {
  type CoreApi,
  clearAllOrders,
  failedWithoutResponse,
  isOrderStatusInconclusive,
  type ListenerApi,
  type ListenerRegistrar,
  type PendingOrder,
  pendingOrderGivenUp,
  type StoreState,
  waitForPaymentToEnd,
} from '@corvane/core';
import { appState } from '@corvane/platform';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { createAction } from '@reduxjs/toolkit';
import { t } from '../../../locales/t';
import { getStacksOverTabs, isAtFirstScreen } from '../../../utils/navigation/openTab';
import { openOrderDetails } from '../../../utils/orders/openOrder';
import { createOrderProductsQuantityNameString } from '../../../utils/orders/orderSummary';
import { unknownOrderText } from '../../../utils/orders/unknownOrderText';
import { select } from '../../select/select';
import { isFirstRestore } from '../isFirstRestore';
import { announcePlacedOrder } from './announcePlacedOrder';

const SHORTEST_PAUSE_MS = 20_000;
const LONGEST_PAUSE_MS = 5 * 60_000;

/** Whatever refreshes the orders also wants to know about one whose answer never came. */
export const recheckPendingOrder = createAction('order/askForUnfinished');

/** A payment asks for the order before it by itself, and tells what came of both. */
const isUnknown = (state: StoreState) => select.order.paymentStage(state) === 'unknown';

/** Checkout lies over the bag too, and closes when its dishes are gone. Whoever has opened another page stays there. */
const isAtEmptyBag = (state: StoreState) =>
  isAtFirstScreen('BAG_STACK') &&
  getStacksOverTabs().every(({ name }) => name === 'CHECKOUT_STACK') &&
  select.bag.itemsWithValidity(state).length === 0;

/**
 * Waits for the next question: until the customer comes back to the app or their orders, or for a pause. That grows while
 * no answer comes and nobody comes back, and has a random part, since everybody asks who has paid during an outage.
 */
function createTurns(api: ListenerApi) {
  // Heard also during a question, so that a customer who comes back then does not wait for another pause.
  let comesBack = api.take(recheckPendingOrder.match);
  let pause = SHORTEST_PAUSE_MS;
  return {
    async next(): Promise<void> {
      const length = pause * (1 + Math.random() / 2);
      pause = Math.min(2 * pause, LONGEST_PAUSE_MS);
      let isBack: unknown;
      // Nobody looks at a hidden browser tab.
      do isBack = await Promise.race([comesBack, api.delay(length)]);
      while (!isBack && appState.current() === 'background');
      if (!isBack) return;
      comesBack = api.take(recheckPendingOrder.match);
      pause = SHORTEST_PAUSE_MS;
    },
    hurry(): void {
      pause = SHORTEST_PAUSE_MS;
    },
  };
}

/** Ends when it is known what became of the order. A payment and a sign-out end it, too, by cancelling the listener. */
async function askUntilKnown(pending: PendingOrder, { endpoints }: CoreApi, api: ListenerApi, isAfterStart: boolean) {
  const turns = createTurns(api);
  // A payment without an outcome has just asked for half a minute, and has told the customer.
  if (!isAfterStart) await turns.next();

  for (let questions = 1; ; questions++) {
    const asking = api.dispatch(
      endpoints.checkPendingOrder.initiate({ ...pending, isBackgroundCheck: true }, { track: false }),
    );
    api.signal.addEventListener('abort', () => asking.abort());
    const { data: order, error } = await asking;
    if (order !== undefined) return order;
    if (isAfterStart && questions === 2 && failedWithoutResponse(error)) {
      showToast(unknownOrderText(), EToastTypes.ERROR);
    }
    if (isOrderStatusInconclusive(error)) turns.hurry();
    await turns.next();
  }
}

export const addPendingOrderListener: ListenerRegistrar = (startListening, _config, _slices, queryApi) => {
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
      dispatch(announcePlacedOrder(order.orderId, 'checkout.orderFound'));
    },
  });

  startListening({
    actionCreator: pendingOrderGivenUp,
    async effect({ payload: { tally } }, { dispatch, getState }) {
      const dishes = createOrderProductsQuantityNameString(select.menu.products(getState()), tally.items);
      // The receipt of the next order would cover it.
      await dispatch(waitForPaymentToEnd());
      showToast(t('checkout.orderGivenUp', { dishes }), EToastTypes.ERROR);
    },
  });

  startListening({
    actionCreator: clearAllOrders,
    effect(_action, { getOriginalState }) {
      if (isUnknown(getOriginalState())) showToast(unknownOrderText(false), EToastTypes.ERROR);
    },
  });
};
