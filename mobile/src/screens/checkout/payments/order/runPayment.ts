import type { CallError, OrderPayment, OrderRecord, RootState } from '@corvane/core';
import { addListener, type Dispatch, isAnyOf, removeListener, type UnknownAction } from '@reduxjs/toolkit';
import { queryApi, slices } from '../../../../store/appStore';
import { createApprovedOrder } from '../../../../store/listeners/order/createApprovedOrder';

/**
 * The type of the callback that starts the payment and sends the order. The callback must return `false` if it sends no
 * order, because `runPayment` would otherwise wait forever. `approvedAt` is when the customer pressed the pay button.
 */
export type StartPayment = (approvedAt: number) => boolean | Promise<boolean>;

/**
 * The result of sending an order. `order` exists only if the order was placed. Otherwise, the order failed or its
 * outcome is unknown.
 */
export type PaymentOutcome = { order: OrderRecord } | { error?: CallError; payments: OrderPayment[] };

const { matchFulfilled, matchRejected } = queryApi.endpoints.postOrder;

/**
 * Listens for the back end's response to the order. The order itself is sent by `store/listeners/order/submission.ts`.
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

/** Calls `start` to pay and send the order, and waits for the result. Resolves with `true` if the order was placed. */
export const runPayment =
  (start: StartPayment, showOutcome: (outcome: PaymentOutcome, approvedAt: number) => void) =>
  async (dispatch: Dispatch, getState: () => RootState): Promise<boolean> => {
    // Copy the order now. The app sends this copy, even if the customer changes the bag during the payment.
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
    // Don't `await` anything between `setStage` and `showOutcome`. Otherwise, messages and deep links that waited for
    // the payment could open before the outcome.
    showOutcome(outcome, approved.approvedAt);
    return 'order' in outcome;
  };
