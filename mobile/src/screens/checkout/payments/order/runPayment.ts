import type { CallError, OrderPayment, OrderRecord, RootState } from '@corvane/core';
import { addListener, type Dispatch, isAnyOf, removeListener, type UnknownAction } from '@reduxjs/toolkit';
import { queryApi, slices } from '../../../../store/appStore';
import { createApprovedOrder } from '../../../../store/listeners/order/createApprovedOrder';

/**
 * Stores how the customer pays, and starts the submission of the order. `timestamp` is the moment of the press. Returns
 * `false` if no order is sent, such as after a failed reload.
 */
export type StartPayment = (timestamp: number) => boolean | Promise<boolean>;

export type PaymentOutcome = { order: OrderRecord } | { error?: CallError; payments: OrderPayment[] };

const { matchFulfilled, matchRejected } = queryApi.endpoints.postOrder;

/** A listener of the store sends the order. So its outcome can only be read from the actions of the call. */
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
 * Fixes the order as the customer has approved it, and runs its payment. Then `showOutcome` shows the outcome, before
 * anything else that waits for the end of the payment. Resolves with `true` if an order was placed.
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
