import { handOverTimeOf, type OrderRecord } from '@corvane/core';
import { useTimeDependentValue } from '../../../hooks/time/useTimeDependentValue';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { timeZoneOf } from '../../../utils/orders/orderFacts';
import { calendarPhrase } from '../../../utils/orders/orderTexts';

/**
 * Returns the time of pickup or delivery, such as "6:05 PM" or "Friday at 6:05 PM". Returns an empty string if unknown.
 */
export function useOrderPickupTime(order: OrderRecord): string {
  const zone = useAppSelector((state) => timeZoneOf(order) || select.user.storeTimezone(state));
  return useTimeDependentValue(() => calendarPhrase(handOverTimeOf(order), { zone, now: Date.now() }));
}
