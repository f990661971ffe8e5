import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { canCheckIn, isForLater } from '../../utils/orders/orderFacts';
import { useTimeDependentValue } from '../time/useTimeDependentValue';

/**
 * Returns whether the customer has checked in for the order, and whether they can do so now. To start a check-in, use
 * `useStartCheckIn`. Callers must check whether the brand offers check-ins.
 */
export function useCheckInOrder(orderId = '') {
  const order = useAppSelector(select.order.byId(orderId));
  const stalls = useAppSelector(select.order.checkedInOffline);
  // Check the key and not the value: if the customer has checked in without a stall number, the value is `null`.
  const hasArrived = Object.hasOwn(stalls ?? {}, orderId);

  const canCheckInNow = useTimeDependentValue(() => !!order && canCheckIn(order) && !isForLater(order));

  return {
    hasArrived,
    shouldShowCheckIn: canCheckInNow && !hasArrived,
    stallNumber: stalls?.[orderId],
  };
}
