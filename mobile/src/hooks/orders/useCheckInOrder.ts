import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { canCheckIn } from '../../utils/orders/orderFacts';

/** Whether the customer may check in for the order on arrival. Which brands offer that is for the caller to say. */
export function useCheckInOrder(orderId = '') {
  const order = useAppSelector(select.order.byId(orderId));
  const stalls = useAppSelector(select.order.checkedInOffline);
  // An arrival that only the phone knows of is an entry without a number.
  const hasArrived = Object.hasOwn(stalls ?? {}, orderId);

  return {
    hasArrived,
    shouldShowCheckIn: !!order && canCheckIn(order) && !hasArrived,
    stallNumber: stalls?.[orderId],
  };
}
