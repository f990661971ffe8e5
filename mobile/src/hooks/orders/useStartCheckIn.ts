import { checkInWithMultipleOrders } from '@corvane/core';
import { useAppDispatch } from '../../store/hooks';

/**
 * Returns the press handler of an order's check-in button. A listener for `checkInWithMultipleOrders` does the rest.
 */
export function useStartCheckIn(orderId: string) {
  const dispatch = useAppDispatch();
  return () => void dispatch(checkInWithMultipleOrders({ orderId }));
}
