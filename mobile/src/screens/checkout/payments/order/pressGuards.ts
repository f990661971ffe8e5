import type { RootState } from '@corvane/core';
import { useStore } from 'react-redux';
import { select } from '../../../../store/select/select';
import { returnToCheckout } from './checkoutNavigation';

/** Returns a function that wraps an action, so that it runs only if `check` returns `true`. */
export const useWithMiddlewareCreator = (check: () => boolean) => (action: () => unknown) => () => {
  if (check()) action();
};

/**
 * Returns a function that the payment screens call before they charge a card. If the order's time isn't possible any
 * more, it returns `false`, and goes back to checkout, which shows the problem.
 */
export function useCheckScheduledTime() {
  const { getState } = useStore<RootState>();

  return function checkTime(): boolean {
    const isSettled = select.checkout.isOrderTimeValid(getState());
    if (!isSettled) returnToCheckout();
    return isSettled;
  };
}
