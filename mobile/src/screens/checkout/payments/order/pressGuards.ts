import type { RootState } from '@corvane/core';
import { useStore } from 'react-redux';
import { select } from '../../../../store/select/select';
import { returnToCheckout } from './checkoutNavigation';

/**
 * Returns a function that adds `check` (the "middleware") to a press handler. The handler then only runs if `check`
 * returns `true`.
 */
export const useWithMiddlewareCreator = (check: () => boolean) => (action: () => unknown) => () => {
  if (check()) action();
};

/**
 * Returns a function that checks whether the order's time, scheduled or ASAP, is still possible. If it isn't, the
 * function also goes back to checkout.
 */
export function useCheckScheduledTime() {
  const { getState } = useStore<RootState>();

  return function checkTime(): boolean {
    const isSettled = select.checkout.isOrderTimeValid(getState());
    if (!isSettled) returnToCheckout();
    return isSettled;
  };
}
