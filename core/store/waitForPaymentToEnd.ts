import { addListener, removeListener, type ThunkDispatch, type UnknownAction } from '@reduxjs/toolkit';
import { isBeingPaid } from '../select/order';
import type { RootState } from './RootState';

/**
 * Resolves when no order is being paid. What would take the customer, the restaurant or the page away from under a
 * payment waits for it first: `await dispatch(waitForPaymentToEnd())`.
 */
export const waitForPaymentToEnd =
  () =>
  (dispatch: ThunkDispatch<RootState, unknown, UnknownAction>, getState: () => RootState): Promise<void> =>
    new Promise((resolve) => {
      if (!isBeingPaid(getState())) return resolve();
      const listener = {
        predicate: () => !isBeingPaid(getState()),
        effect() {
          dispatch(removeListener(listener));
          resolve();
        },
      };
      dispatch(addListener(listener));
    });
