import type { CallError, OrderPayment, OrderRecord, RootState } from '@corvane/core';
import { addListener, type Dispatch, isAnyOf, removeListener, type UnknownAction } from '@reduxjs/toolkit';
import { queryApi, slices } from '../../../../store/appStore';
import { createApprovedOrder } from '../../../../store/listeners/order/createApprovedOrder';

/**
 * A function that stores how the customer pays, and starts the submission of the order. `timestamp` is the moment of
 * the press. Returns `false` if no order is sent, for example because a gift card couldn't be topped up.
 */
export type StartPayment = (timestamp: number) => boolean | Promise<boolean>;

/** The placed order, or the error and the payments of an order that failed or whose outcome is unknown. */
export type PaymentOutcome = { order: OrderRecord } | { error?: CallError; payments: OrderPayment[] };

const { matchFulfilled, matchRejected } = queryApi.endpoints.postOrder;

/**
 * Returns a promise of the order's outcome. A listener of the Redux store sends the order, so its call can't be awaited
 * here. Instead, this watches for the actions of the call.
 */
function listenForOutcome(dispatch: Dispatch) {
  let settle: (outcome: PaymentOutcome) => void;
  const outcome = new Promise<PaymentOutcome>((resolve) => {
    settle = resolve;
  });
  const listener = {
    matcher: isAnyOf(matchFulfilled, matchRejected),
    effect(action: UnknownAction) {
      if (matchFulfilled(action)) settle({ order: action.payload });
      else if (matchRejected(action))
        settle({ error: action.payload, payments: action.meta.arg.originalArgs.body.payments });
    },
  };
  dispatch(addListener(listener));
  return { outcome, stop: () => dispatch(removeListener(listener)) };
}

/**
 * Calls `start`, which pays and sends the order, and waits for the outcome. Resolves with `true` if the order was
 * placed. Saves a copy of the order first, because the customer could change the order meanwhile. Calls `showOutcome`
 * as soon as the payment has ended. Otherwise messages and deep links that have waited for its end could open first.
 */
export const runPayment =
  (start: StartPayment, showOutcome: (outcome: PaymentOutcome, approvedAt: number) => void) =>
  async (dispatch: Dispatch, getState: () => RootState): Promise<boolean> => {
    const approved = createApprovedOrder(getState());
    dispatch(slices.payment.actions.startPayment(approved));
    const { outcome: nextOutcome, stop } = listenForOutcome(dispatch);
    let outcome: PaymentOutcome | undefined;
    try {
      if (await start(approved.approvedAt)) outcome = await nextOutcome;
    } finally {
      stop();
      dispatch(slices.payment.actions.setStage(undefined));
    }
    if (!outcome) return false;
    showOutcome(outcome, approved.approvedAt);
    return 'order' in outcome;
  };
