import { checkInWithMultipleOrders } from '@corvane/core';
import { useAppDispatch } from '../../store/hooks';

/** The press handler of a check-in button. A listener opens the check-in's screens. */
export function useStartCheckIn(orderId: string) {
  const dispatch = useAppDispatch();
  return () => void dispatch(checkInWithMultipleOrders({ orderId }));
}
