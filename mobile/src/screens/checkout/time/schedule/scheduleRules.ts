import { type EOrderOption, isDateValid, isSameInstant } from '@corvane/core';
import { EARLY_MORNING_CUTOFF } from '../../../../config/constants/time';
import { handOverWindowsAround } from '../../../../utils/hours/openings';
import { addDays, dateNumberOf, inStoreZone, inTimeZone, type MaybeStore } from '../../../../utils/hours/zonedTime';
import type { ClosedDayTimes } from './dayLists';

const MINUTE_MS = 60_000;

/** `slotMinutes` is the length of a time slot. */
export type Schedule = { days: ClosedDayTimes[]; slotMinutes: number; zone: string };

/** A slot is represented by its start. */
export type SlotChoice = { day?: ClosedDayTimes; slots: string[]; slot?: string };

/** In Unix milliseconds. Customers must choose a slot at least `slotMinutes` before its start. */
export const getSlotDeadline = (slot: string | undefined, slotMinutes: number) =>
  Date.parse(slot ?? '') - slotMinutes * MINUTE_MS;

/** Leaves out slots during which the restaurant's pickup or delivery hours end. */
export function getSlotStarts(times: string[], slotMinutes: number, store: MaybeStore, option: EOrderOption): string[] {
  const [first = '', second = ''] = times;
  // The first time can be the earliest possible one, which lies between two slots and moves on with the clock.
  const startsBetweenSlots = (Date.parse(second) - Date.parse(first)) % (slotMinutes * MINUTE_MS) > 0;
  return (startsBetweenSlots ? times.slice(1) : times).filter((text) => {
    const time = inStoreZone(store, text);
    const end = time.plus({ minutes: slotMinutes });
    const hours = handOverWindowsAround(store, time, option);
    return !hours.some(({ open, close }) => open <= time && time <= close && close < end);
  });
}

const orderableSlots = ({ times }: ClosedDayTimes, { slotMinutes }: Schedule, now: number) =>
  times.filter((time) => getSlotDeadline(time, slotMinutes) > now);

/** If the restaurant closes after midnight, 00:30 can belong to the day before. */
function dayOf(time: string, { days, zone }: Schedule): ClosedDayTimes | undefined {
  if (!isDateValid(time)) return undefined;
  const chosen = inTimeZone(time, zone);
  const entryOn = (offset: number) =>
    days.find(({ date }) => dateNumberOf(inTimeZone(date, zone)) === dateNumberOf(addDays(chosen, offset)));
  const eveningBefore = chosen.hour < EARLY_MORNING_CUTOFF ? entryOn(-1) : undefined;
  return eveningBefore?.hasExtendedHrs && !eveningBefore.storeClosed ? eveningBefore : entryOn(0);
}

/** If possible, selects the slot that starts at `time`. */
export function getInitialChoice(time: string, schedule: Schedule, now: number): SlotChoice {
  const day = dayOf(time, schedule) ?? schedule.days.find(({ storeClosed }) => !storeClosed);
  const slots = day ? orderableSlots(day, schedule, now) : [];
  return { day, slots, slot: slots.find((slot) => isSameInstant(slot, time)) ?? slots[0] };
}

/** Selects today's earliest slot. On later days, the customer must choose a slot. */
export function getChoiceOnDay(day: ClosedDayTimes, schedule: Schedule, now: number): SlotChoice {
  const slots = orderableSlots(day, schedule, now);
  const isToday = dateNumberOf(inTimeZone(day.date, schedule.zone)) === dateNumberOf(inTimeZone(now, schedule.zone));
  return { day, slots, slot: isToday ? slots[0] : undefined };
}
