import type { CallError, OrderPayment, OrderRecord, RootState } from '@corvane/core';
import { addListener, type Dispatch, isAnyOf, removeListener, type UnknownAction } from '@reduxjs/toolkit';
import { queryApi, slices } from '../../../../store/appStore';
import { approvedOrder } from '../../../../store/listeners/order/approvedOrder';

/**
 * Puts one way of paying into the store and starts the submission under this timestamp. It answers false when it
 * ended before that, such as after a refused reload.
 */
export type StartPayment = (timestamp: number) => boolean | Promise<boolean>;

export type PaymentOutcome = { order: OrderRecord } | { error?: CallError; payments: OrderPayment[] };

const { matchFulfilled, matchRejected } = queryApi.endpoints.postOrder;

/** The order listener makes the call, so its outcome can only be overheard. */
function listenForOutcome(dispatch: Dispatch) {
  let settle: (submission: PaymentOutcome) => void;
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
 * Fixes what is ordered, and runs its payment to the end, which `conclude` shows to the customer. It does so before
 * anything that waits for the end of the payment goes on. Gives whether an order was placed.
 */
export const runPayment =
  (start: StartPayment, conclude: (submission: PaymentOutcome, approvedAt: number) => void) =>
  async (dispatch: Dispatch, getState: () => RootState): Promise<boolean> => {
    const approved = approvedOrder(getState());
    dispatch(slices.payment.actions.startPayment(approved));
    const { outcome, stop } = listenForOutcome(dispatch);
    let submission: PaymentOutcome | undefined;
    try {
      if (await start(approved.approvedAt)) submission = await outcome;
    } finally {
      stop();
      dispatch(slices.payment.actions.setStage(undefined));
    }
    if (!submission) return false;
    conclude(submission, approved.approvedAt);
    return 'order' in submission;
  };
