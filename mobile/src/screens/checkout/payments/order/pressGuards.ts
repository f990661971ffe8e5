import type { RootState } from '@corvane/core';
import { useStore } from 'react-redux';
import { select } from '../../../../store/select/select';
import { returnToCheckout } from './checkoutNavigation';

/** Gives the function that wraps an action, so that it runs only when `check` agrees. */
export const useWithMiddlewareCreator = (check: () => boolean) => (action: () => unknown) => () => {
  if (check()) action();
};

/** For the screens above checkout. When the scheduled time is no longer offered, it returns there, where that shows. */
export function useCheckScheduledTime() {
  const { getState } = useStore<RootState>();

  return function checkTime(): boolean {
    const isSettled = select.checkout.isTimeSettled(getState());
    if (!isSettled) returnToCheckout();
    return isSettled;
  };
}
