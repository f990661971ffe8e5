import { checkInWithMultipleOrders } from '@corvane/core';
import { useAppDispatch } from '../../store/hooks';

/**
 * Returns the press handler of an order's check-in button. After a press, the Redux listener
 * `addCheckInWithMultipleOrdersListener` opens the check-in.
 */
export function useStartCheckIn(orderId: string) {
  const dispatch = useAppDispatch();
  return () => void dispatch(checkInWithMultipleOrders({ orderId }));
}
