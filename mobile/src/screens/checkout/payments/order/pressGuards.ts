import type { RootState } from '@corvane/core';
import { useStore } from 'react-redux';
import { select } from '../../../../store/select/select';
import { returnToCheckout } from './checkoutNavigation';

/**
 * Returns a function that adds a check to a press handler. If you name it `guarded`, then `guarded(pay)` calls `pay`
 * only if `check` returns `true`.
 */
export const useWithMiddlewareCreator = (check: () => boolean) => (action: () => unknown) => () => {
  if (check()) action();
};

/**
 * Returns a function that checks whether the order's time is still possible. Call it before a payment. If the time
 * isn't possible any more, it returns `false` and goes back to checkout, which shows the problem.
 */
export function useCheckScheduledTime() {
  const { getState } = useStore<RootState>();

  return function checkTime(): boolean {
    const isSettled = select.checkout.isOrderTimeValid(getState());
    if (!isSettled) returnToCheckout();
    return isSettled;
  };
}
