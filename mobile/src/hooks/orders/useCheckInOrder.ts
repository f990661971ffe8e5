import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { canCheckIn, isForLater } from '../../utils/orders/orderFacts';
import { useTimeDependentValue } from '../time/useTimeDependentValue';

/** Callers must check whether the brand offers check-ins. To start a check-in, use `useStartCheckIn`. */
export function useCheckInOrder(orderId = '') {
  const order = useAppSelector(select.order.byId(orderId));
  const stalls = useAppSelector(select.order.checkedInOffline);
  // Check the key and not the value, which is `null` after a check-in without a stall number.
  const hasArrived = Object.hasOwn(stalls ?? {}, orderId);

  const canCheckInNow = useTimeDependentValue(() => !!order && canCheckIn(order) && !isForLater(order));

  return {
    hasArrived,
    shouldShowCheckIn: canCheckInNow && !hasArrived,
    stallNumber: stalls?.[orderId],
  };
}
