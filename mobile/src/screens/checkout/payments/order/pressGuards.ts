import type { RootState } from '@corvane/core';
import { useStore } from 'react-redux';
import { select } from '../../../../store/select/select';
import { returnToCheckout } from './checkoutNavigation';

/** Returns a function that wraps an action, so that it runs only if `check` returns `true`. */
export const useWithMiddlewareCreator = (check: () => boolean) => (action: () => unknown) => () => {
  if (check()) action();
};

/**
 * Returns a function for the payment screens above checkout. If the scheduled time is no longer offered, it returns
 * `false`, and goes back to checkout, which shows the problem.
 */
export function useCheckScheduledTime() {
  const { getState } = useStore<RootState>();

  return function checkTime(): boolean {
    const isSettled = select.checkout.isOrderTimeValid(getState());
    if (!isSettled) returnToCheckout();
    return isSettled;
  };
}
