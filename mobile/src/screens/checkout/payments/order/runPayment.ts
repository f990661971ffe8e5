import type { CallError, OrderPayment, OrderRecord, RootState } from '@corvane/core';
import { addListener, type Dispatch, isAnyOf, removeListener, type UnknownAction } from '@reduxjs/toolkit';
import { queryApi, slices } from '../../../../store/appStore';
import { createApprovedOrder } from '../../../../store/listeners/order/createApprovedOrder';

/** Return `false` if no order is sent, or `runPayment` waits forever. The customer pressed pay at `approvedAt`. */
export type StartPayment = (approvedAt: number) => boolean | Promise<boolean>;

/** Without `order`, the order has failed or its outcome is unknown. */
export type PaymentOutcome = { order: OrderRecord } | { error?: CallError; payments: OrderPayment[] };

const { matchFulfilled, matchRejected } = queryApi.endpoints.postOrder;
const { setStage, startPayment } = slices.payment.actions;
const NOT_SENT: CallError = { status: 'CUSTOM_ERROR', error: 'No order was sent', isUnsent: true };

/** Only listens. `submission.ts` sends the order, or resets the payment's stage if it can't. */
function listenForOutcome(dispatch: Dispatch) {
  let settle: (outcome: PaymentOutcome) => void;
  const outcome = new Promise<PaymentOutcome>((resolve) => {
    settle = resolve;
  });
  const listener = {
    matcher: isAnyOf(matchFulfilled, matchRejected, setStage),
    effect(action: UnknownAction) {
      if (matchFulfilled(action)) settle({ order: action.payload });
      else if (matchRejected(action))
        settle({ error: action.payload, payments: action.meta.arg.originalArgs.body.payments });
      else if (setStage.match(action) && !action.payload) settle({ error: NOT_SENT, payments: [] });
    },
  };
  dispatch(addListener(listener));
  return { outcome, stop: () => dispatch(removeListener(listener)) };
}

/** Resolves with `true` if the order was placed. */
export const runPayment =
  (start: StartPayment, showOutcome: (outcome: PaymentOutcome, approvedAt: number) => void) =>
  async (dispatch: Dispatch, getState: () => RootState): Promise<boolean> => {
    // The app sends this copy of the order, even if the customer changes the bag during the payment.
    const approved = createApprovedOrder(getState());
    dispatch(startPayment(approved));
    const { outcome: nextOutcome, stop } = listenForOutcome(dispatch);
    let outcome: PaymentOutcome | undefined;
    try {
      if (await start(approved.approvedAt)) outcome = await nextOutcome;
    } finally {
      stop();
      dispatch(setStage(undefined));
    }
    if (!outcome) return false;
    // Don't `await` anything here, or messages and deep links that waited for the payment could open first.
    showOutcome(outcome, approved.approvedAt);
    return 'order' in outcome;
  };
