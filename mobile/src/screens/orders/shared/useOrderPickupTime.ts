import { handOverTimeOf, type OrderRecord } from '@corvane/core';
import { useTimeDependentValue } from '../../../hooks/time/useTimeDependentValue';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { timeZoneOf } from '../../../utils/orders/orderFacts';
import { calendarPhrase } from '../../../utils/orders/orderTexts';

/**
 * When the order is handed over, in the store's time zone: "6:05 PM", or on another day "Friday at 6:05 PM". An empty
 * string if the order has no such time.
 */
export function useOrderPickupTime(order: OrderRecord): string {
  const zone = useAppSelector((state) => timeZoneOf(order) || select.user.storeTimezone(state));
  return useTimeDependentValue(() => calendarPhrase(handOverTimeOf(order), { zone, now: Date.now() }));
}
