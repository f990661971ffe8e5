import { selectNextAvailableFulfillmentTime } from '@corvane/core';
import { useValidateSelectedTime } from '../../../../hooks/time/useValidateSelectedTime';
import { useAppDispatch } from '../../../../store/hooks';
import { returnToCheckout } from './checkoutNavigation';

/** Gives the function that wraps an action, so that it runs only when `check` agrees; otherwise `fallback` runs. */
export const useWithMiddlewareCreator =
  (check: () => boolean, fallback?: () => void) => (action: () => unknown) => () => {
    if (check()) action();
    else fallback?.();
  };

/** For the screens above checkout. When the chosen time has passed, it returns there with the next time chosen. */
export function useTimeGuard() {
  const dispatch = useAppDispatch();
  const { validateSelectedTimeMiddleware } = useValidateSelectedTime();

  return function isTimeStillAvailable(): boolean {
    if (validateSelectedTimeMiddleware()) return true;
    dispatch(selectNextAvailableFulfillmentTime());
    returnToCheckout();
    return false;
  };
}
