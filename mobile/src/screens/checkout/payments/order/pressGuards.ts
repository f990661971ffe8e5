import type { RootState } from '@corvane/core';
import { useStore } from 'react-redux';
import { select } from '../../../../store/select/select';
import { returnToCheckout } from './checkoutNavigation';

/** Wraps press handlers, which then only run if `check` returns `true`. */
export const useWithMiddlewareCreator = (check: () => boolean) => (action: () => unknown) => () => {
  if (check()) action();
};

/** If the order's time, scheduled or ASAP, isn't possible any more, the returned function goes back to checkout. */
export function useCheckScheduledTime() {
  const { getState } = useStore<RootState>();

  return function checkTime(): boolean {
    const isSettled = select.checkout.isOrderTimeValid(getState());
    if (!isSettled) returnToCheckout();
    return isSettled;
  };
}
