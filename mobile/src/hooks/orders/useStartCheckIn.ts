import { checkInWithMultipleOrders } from '@corvane/core';
import { useAppDispatch } from '../../store/hooks';

/** The listener `addCheckInWithMultipleOrdersListener` opens the check-in. */
export function useStartCheckIn(orderId: string) {
  const dispatch = useAppDispatch();
  return () => void dispatch(checkInWithMultipleOrders({ orderId }));
}
