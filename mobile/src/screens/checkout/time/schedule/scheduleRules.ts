import { isDateValid, isSameInstant } from '@corvane/core';
import { EARLY_MORNING_CUTOFF } from '../../../../config/constants/time';
import { addDays, dateOf, timeIn } from '../../../../utils/hours/zonedTime';
import type { ClosedDayTimes } from './dayLists';

const MINUTE_MS = 60_000;

/** The days on offer, and what every rule needs to read them. */
export type Schedule = { days: ClosedDayTimes[]; slotMinutes: number; zone: string };

/** A day, the starts of the time ranges that it lists, and the chosen one. */
export type SlotChoice = { day?: ClosedDayTimes; slots: string[]; slot?: string };

/** The instant, in milliseconds, until which a slot can be ordered. */
export const getSlotDeadline = (slot: string | undefined, slotMinutes: number) =>
  Date.parse(slot ?? '') - slotMinutes * MINUTE_MS;

/**
 * A time starts a range only when the next one follows a slot later. With `dropsFirstTime` the first time of the first
 * day is left out, because it is the one that "ASAP" stands for.
 */
function orderableSlots(day: ClosedDayTimes, { days, slotMinutes }: Schedule, dropsFirstTime: boolean, now: number) {
  const times = dropsFirstTime && day === days[0] ? day.times.slice(1) : day.times;
  const minutesToNext = (time: string, next = '') => Math.trunc((Date.parse(next) - Date.parse(time)) / MINUTE_MS);
  return times.filter(
    (time, index) => minutesToNext(time, times[index + 1]) === slotMinutes && getSlotDeadline(time, slotMinutes) > now,
  );
}

/** The small hours belong to the day before when that day's hours run past midnight. */
function dayOf(time: string, { days, zone }: Schedule): ClosedDayTimes | undefined {
  if (!isDateValid(time)) return undefined;
  const chosen = timeIn(time, zone);
  const entryOn = (offset: number) =>
    days.find(({ date }) => dateOf(timeIn(date, zone)) === dateOf(addDays(chosen, offset)));
  const eveningBefore = chosen.hour < EARLY_MORNING_CUTOFF ? entryOn(-1) : undefined;
  return eveningBefore?.hasExtendedHrs && !eveningBefore.storeClosed ? eveningBefore : entryOn(0);
}

/** What the sheet opens with: the order's present time where it is listed, else the earliest of its day. */
export function getInitialChoice(time: string, schedule: Schedule, dropsFirstTime: boolean, now: number): SlotChoice {
  const day = dayOf(time, schedule) ?? schedule.days.find(({ storeClosed }) => !storeClosed);
  const slots = day ? orderableSlots(day, schedule, dropsFirstTime, now) : [];
  return { day, slots, slot: slots.find((slot) => isSameInstant(slot, time)) ?? slots[0] };
}

/** Today starts at its earliest slot. On any other day the customer has to pick one. */
export function getChoiceOnDay(
  day: ClosedDayTimes,
  schedule: Schedule,
  dropsFirstTime: boolean,
  now: number,
): SlotChoice {
  const slots = orderableSlots(day, schedule, dropsFirstTime, now);
  const isToday = dateOf(timeIn(day.date, schedule.zone)) === dateOf(timeIn(now, schedule.zone));
  return { day, slots, slot: isToday ? slots[0] : undefined };
}
