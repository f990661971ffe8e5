import { handOverTimeOf, type OrderRecord } from '@corvane/core';
import { useTimeDependentValue } from '../../../hooks/time/useTimeDependentValue';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { timeZoneOf } from '../../../utils/orders/orderFacts';
import { calendarPhrase } from '../../../utils/orders/orderTexts';

/** The pickup or delivery time, such as "Friday at 6:05 PM". Empty if the time is unknown. */
export function useOrderPickupTime(order: OrderRecord): string {
  const zone = useAppSelector((state) => timeZoneOf(order) || select.user.storeTimezone(state));
  return useTimeDependentValue(() => calendarPhrase(handOverTimeOf(order), { zone, now: Date.now() }));
}
