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
import { isAtFirstScreen, stacksOverTabs } from '../../../utils/navigation/openTab';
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
const isOutcomeUnknown = (state: StoreState) => select.order.paymentStage(state) === 'unknown';

/** Checkout lies over the bag too, and closes when its dishes are gone. Whoever has opened another page stays there. */
const isEmptyBagOpen = (state: StoreState) =>
  isAtFirstScreen('BAG_STACK') &&
  stacksOverTabs().every(({ name }) => name === 'CHECKOUT_STACK') &&
  select.bag.itemsWithValidity(state).length === 0;

/**
 * Waits for the next question: until the customer comes back to the app or their orders, or for a pause. That grows while
 * no answer comes and nobody comes back, and has a random part, since everybody asks who has paid during an outage.
 */
function createCheckSchedule(api: ListenerApi) {
  // Heard also during a question, so that a customer who comes back then does not wait for another pause.
  let customerReturns = api.take(recheckPendingOrder.match);
  let pause = SHORTEST_PAUSE_MS;
  return {
    async waitForNext(): Promise<void> {
      const length = pause * (1 + Math.random() / 2);
      pause = Math.min(2 * pause, LONGEST_PAUSE_MS);
      let hasReturned: unknown;
      // Nobody looks at a hidden browser tab.
      do hasReturned = await Promise.race([customerReturns, api.delay(length)]);
      while (!hasReturned && appState.current() === 'background');
      if (!hasReturned) return;
      customerReturns = api.take(recheckPendingOrder.match);
      pause = SHORTEST_PAUSE_MS;
    },
    resetPause(): void {
      pause = SHORTEST_PAUSE_MS;
    },
  };
}

/** Ends when it is known what became of the order. A payment and a sign-out end it, too, by cancelling the listener. */
async function checkUntilKnown(
  pending: PendingOrder,
  { endpoints }: CoreApi,
  api: ListenerApi,
  isAfterRestart: boolean,
) {
  const schedule = createCheckSchedule(api);
  // A payment without an outcome has just asked for half a minute, and has told the customer.
  if (!isAfterRestart) await schedule.waitForNext();

  for (let attempt = 1; ; attempt++) {
    const call = api.dispatch(
      endpoints.checkPendingOrder.initiate({ ...pending, isBackgroundCheck: true }, { track: false }),
    );
    api.signal.addEventListener('abort', () => call.abort());
    const { data: order, error } = await call;
    if (order !== undefined) return order;
    if (isAfterRestart && attempt === 2 && failedWithoutResponse(error)) {
      showToast(unknownOrderText(), EToastTypes.ERROR);
    }
    if (isOrderStatusInconclusive(error)) schedule.resetPause();
    await schedule.waitForNext();
  }
}

export const addPendingOrderListener: ListenerRegistrar = (startListening, _config, _slices, queryApi) => {
  startListening({
    predicate: (_action, state, before) => isOutcomeUnknown(state) !== isOutcomeUnknown(before),
    async effect(action, api) {
      const { dispatch, getState } = api;
      const isAfterRestart = isFirstRestore(action, getState(), api.getOriginalState());
      api.cancelActiveListeners();
      const { pending } = getState().order;
      if (!pending || !isOutcomeUnknown(getState())) return;

      const order = await checkUntilKnown(pending, queryApi, api, isAfterRestart);
      if (!order) return showToast(t('checkout.orderNotPlaced'), EToastTypes.ERROR);
      if (isEmptyBagOpen(getState())) openOrderDetails({ orderId: order.orderId });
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
      if (isOutcomeUnknown(getOriginalState())) showToast(unknownOrderText(false), EToastTypes.ERROR);
    },
  });
};
