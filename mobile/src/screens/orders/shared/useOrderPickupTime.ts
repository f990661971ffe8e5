import { handOverTimeOf, type OrderRecord } from '@corvane/core';
import { TIME_FORMAT } from '../../../config/constants/time';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { timeZoneOf } from '../../../utils/orders/orderFacts';
import { format } from '../../../utils/time/formatInZone';

/** "6:05 PM": when the order is handed over, by the clock of its store. Empty when the order has no such time. */
export function useOrderPickupTime(order: OrderRecord): string {
  const zone = useAppSelector((state) => timeZoneOf(order) || select.user.storeTimezone(state));
  return format(handOverTimeOf(order), TIME_FORMAT, zone);
}
