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

/**
 * Checks the pending order at once, instead of waiting for the next scheduled check. A pending order was sent, but the
 * app doesn't know yet whether it was placed. Dispatched when the orders are refreshed.
 */
export const recheckPendingOrder = createAction('order/askForUnfinished');

/**
 * True while an order is pending and no payment is running. A new payment checks the pending order itself, and tells
 * the customer the outcome.
 */
const isOutcomeUnknown = (state: StoreState) => select.order.paymentStage(state) === 'unknown';

/**
 * True if the customer sees an empty bag. The app then opens the page of the placed order. This is also true if
 * checkout is open above the empty bag, because checkout closes by itself then.
 */
const isEmptyBagOpen = (state: StoreState) =>
  isAtFirstScreen('BAG_STACK') &&
  getStacksOverTabs().every(({ name }) => name === 'CHECKOUT_STACK') &&
  select.bag.itemsWithValidity(state).length === 0;

/**
 * Schedules the checks of the pending order. The next check runs when the orders are refreshed, or after a pause. The
 * pause is partly random, because many phones would otherwise check at the same moment after an outage.
 */
function createCheckSchedule(api: ListenerApi) {
  // Start listening before the first check. If the orders are refreshed during a check, the next check follows at once.
  let customerReturns = api.take(recheckPendingOrder.match);
  let pause = SHORTEST_PAUSE_MS;
  return {
    async waitForNext(): Promise<void> {
      const length = pause * (1 + Math.random() / 2);
      pause = Math.min(2 * pause, LONGEST_PAUSE_MS);
      let hasReturned: unknown;
      // Don't check in the background, such as in a hidden browser tab.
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

/**
 * Checks the pending order until the outcome is known. Resolves with the order, or with `null` if it wasn't placed. A
 * new payment or a sign-out cancels the listener, and the checks with it.
 */
async function checkUntilKnown(
  pending: PendingOrder,
  { endpoints }: CoreApi,
  api: ListenerApi,
  isAfterRestart: boolean,
) {
  const schedule = createCheckSchedule(api);
  // Check at once only after a restart. Otherwise wait first, because the payment has usually just checked the order
  // itself.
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

/** Finds out whether a pending order was placed, and tells the customer. */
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
      // If the customer is paying for another order, wait for the end, because its receipt would cover the toast.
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
