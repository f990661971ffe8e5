import { dateNumberOf, type Instant, inTimeZone } from './zonedTime';

/**
 * Returns the first slot on `day` at `time` or later, ignoring the date of `time`. If all slots are earlier, returns
 * the last slot.
 */
export function slotOnDay(day: Instant, time: string, offered: readonly string[], zone?: string): string | undefined {
  const minuteOf = (text: string) => inTimeZone(text, zone).hour * 60 + inTimeZone(text, zone).minute;
  const ofDay = offered.filter((slot) => dateNumberOf(inTimeZone(slot, zone)) === dateNumberOf(inTimeZone(day, zone)));
  return ofDay.find((slot) => minuteOf(slot) >= minuteOf(time)) ?? ofDay.at(-1);
}
