import { dateNumberOf, type Instant, inTimeZone } from './zonedTime';

/**
 * Returns the offered time on this day that has the same time of day as `time`. If there is none, it returns the next
 * later one, or else the last one of the day.
 */
export function slotOnDay(day: Instant, time: string, offered: readonly string[], zone?: string): string | undefined {
  const minuteOf = (text: string) => inTimeZone(text, zone).hour * 60 + inTimeZone(text, zone).minute;
  const ofDay = offered.filter((slot) => dateNumberOf(inTimeZone(slot, zone)) === dateNumberOf(inTimeZone(day, zone)));
  return ofDay.find((slot) => minuteOf(slot) >= minuteOf(time)) ?? ofDay.at(-1);
}
