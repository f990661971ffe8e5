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

/** Checks the pending order at once, before the next scheduled check. */
export const recheckPendingOrder = createAction('order/askForUnfinished');

const isOutcomeUnknown = (state: StoreState) => select.order.paymentStage(state) === 'unknown';

const isEmptyBagOpen = (state: StoreState) =>
  isAtFirstScreen('BAG_STACK') &&
  // With an empty bag, checkout closes by itself, so the bag counts as open.
  getStacksOverTabs().every(({ name }) => name === 'CHECKOUT_STACK') &&
  select.bag.itemsWithValidity(state).length === 0;

/** Decides when the app checks again whether the pending order was placed. */
function createCheckSchedule(api: ListenerApi) {
  // Start listening now, or the app would miss a `recheckPendingOrder` that is dispatched during a check.
  let customerReturns = api.take(recheckPendingOrder.match);
  let pause = SHORTEST_PAUSE_MS;
  return {
    async waitForNext(): Promise<void> {
      // Wait for a random time, because many phones could otherwise check at the same moment after an outage.
      const length = pause * (1 + Math.random() / 2);
      pause = Math.min(2 * pause, LONGEST_PAUSE_MS);
      let hasReturned: unknown;
      // In the background, such as in a hidden browser tab, nobody would see the result of a check.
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

/** Resolves with the order, or with `null` if it wasn't placed. */
async function checkUntilKnown(
  pending: PendingOrder,
  { endpoints }: CoreApi,
  api: ListenerApi,
  isAfterRestart: boolean,
) {
  const schedule = createCheckSchedule(api);
  // After a payment, wait first, because `postOrder` has usually just done the same check.
  if (!isAfterRestart) await schedule.waitForNext();

  for (let attempt = 1; ; attempt++) {
    const call = api.dispatch(
      endpoints.checkPendingOrder.initiate({ ...pending, isBackgroundCheck: true }, { track: false }),
    );
    // A new payment or a sign-out ends these checks, so also abort the running call.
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

/** After a payment with an unknown outcome, finds out whether the order was placed, and tells the customer. */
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
      // The page that opens after a payment would hide an earlier toast.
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
