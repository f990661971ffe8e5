import { isSameInstant, useDatesBoundaries } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useEffect, useState } from 'react';
import { isBrandIn } from '../../../../config/brand';
import { REMOVE_FIRST_SLOT_ASAP, REMOVE_STORE_OPENING_SLOT } from '../../../../config/features/hours';
import { useCurrentMinute } from '../../../../hooks/time/useTimeDependentValue';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import type { CheckoutTime } from '../useCheckoutTime';
import { type ClosedDayTimes, getClosedDaysWithAvailableTimes } from './dayLists';
import { getChoiceOnDay, getInitialChoice, getSlotDeadline, getSlotStarts, type Schedule } from './scheduleRules';

/** Calls `onEmpty` when no day has a slot left. */
export function useScheduleChoice(time: CheckoutTime, onEmpty: () => void) {
  const store = useAppSelector(select.user.store);
  const { minimumDate, maximumDate } = useDatesBoundaries(time.times);
  const option = useAppSelector(select.user.orderOption);

  // Keep the first list. A new list wouldn't contain the selected day's object, so no day would look selected.
  const [schedule] = useState<Schedule>(() => {
    const { times, asapTime, minutesUntilReady, slotMinutes, timezone } = time;
    const startsWithAsap =
      isBrandIn(REMOVE_FIRST_SLOT_ASAP) &&
      isSameInstant(times[0], asapTime) &&
      // If an ASAP order would be ready long before the first slot, customers can still choose this slot.
      getSlotDeadline(times[0], slotMinutes + minutesUntilReady) <= Date.now();
    const days = getClosedDaysWithAvailableTimes(store, {
      times: getSlotStarts(startsWithAsap ? times.slice(1) : times, slotMinutes, store, option),
      start: minimumDate ?? Date.now(),
      end: maximumDate ?? Date.now(),
      timeZone: timezone,
      removeOpeningSlot: isBrandIn(REMOVE_STORE_OPENING_SLOT),
    });
    return { days, slotMinutes, zone: timezone };
  });
  const [choice, setChoice] = useState(() => getInitialChoice(time.time, schedule, Date.now()));
  const [mustPickAgain, setMustPickAgain] = useState(time.status === 'lost');

  const now = useCurrentMinute();
  const slots = choice.slots.filter((slot) => getSlotDeadline(slot, schedule.slotMinutes) > now);
  const isUnavailable = !!choice.slot && (mustPickAgain || !slots.includes(choice.slot));

  const hasSlots = (day: ClosedDayTimes) => getChoiceOnDay(day, schedule, now).slots.length > 0;
  const isEmpty = slots.length === 0 && !schedule.days.some(hasSlots);
  const close = useEventCallback(onEmpty);
  useEffect(() => {
    if (isEmpty) close();
  }, [isEmpty, close]);

  // A stable function, so that a press renders only the two rows whose selection changes.
  const chooseSlot = useEventCallback((slot: string) => {
    setChoice({ day: choice.day, slots, slot });
    setMustPickAgain(false);
  });

  return {
    schedule,
    day: choice.day,
    slots,
    slot: isUnavailable ? undefined : choice.slot,
    isUnavailable,
    chooseDay: (day: ClosedDayTimes) => setChoice(getChoiceOnDay(day, schedule, Date.now())),
    chooseSlot,
  };
}
