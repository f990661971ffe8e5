import { dateNumberOf, type Instant, inTimeZone } from './zonedTime';

/** The first slot at `time` or later, or else the day's last slot. The date of `time` doesn't matter. */
export function slotOnDay(day: Instant, time: string, offered: readonly string[], zone?: string): string | undefined {
  const minuteOf = (text: string) => inTimeZone(text, zone).hour * 60 + inTimeZone(text, zone).minute;
  const ofDay = offered.filter((slot) => dateNumberOf(inTimeZone(slot, zone)) === dateNumberOf(inTimeZone(day, zone)));
  return ofDay.find((slot) => minuteOf(slot) >= minuteOf(time)) ?? ofDay.at(-1);
}
