import { handOverTimeOf, type OrderRecord } from '@corvane/core';
import { useTimeDependentValue } from '../../../hooks/time/useTimeDependentValue';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { timeZoneOf } from '../../../utils/orders/orderFacts';
import { calendarPhrase } from '../../../utils/orders/orderTexts';

/**
 * When the order is picked up or delivered, in the store's time zone. Returns "6:05 PM" for today, and a text such as
 * "Friday at 6:05 PM" for another day. An empty string if the order has no such time.
 */
export function useOrderPickupTime(order: OrderRecord): string {
  const zone = useAppSelector((state) => timeZoneOf(order) || select.user.storeTimezone(state));
  return useTimeDependentValue(() => calendarPhrase(handOverTimeOf(order), { zone, now: Date.now() }));
}
