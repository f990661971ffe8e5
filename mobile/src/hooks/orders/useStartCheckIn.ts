import { checkInWithMultipleOrders } from '@corvane/core';
import { useAppDispatch } from '../../store/hooks';

/** Returns the press handler of an order's check-in button. A listener then opens the check-in screens. */
export function useStartCheckIn(orderId: string) {
  const dispatch = useAppDispatch();
  return () => void dispatch(checkInWithMultipleOrders({ orderId }));
}
