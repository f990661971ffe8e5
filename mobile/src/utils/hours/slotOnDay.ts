import { dateOf, type Instant, timeIn } from './zonedTime';

/** The day's time at the same time of day as `time`, else the next one after it, else the day's last. */
export function slotOnDay(day: Instant, time: string, offered: readonly string[], zone?: string): string | undefined {
  const minuteOf = (text: string) => timeIn(text, zone).hour * 60 + timeIn(text, zone).minute;
  const ofDay = offered.filter((slot) => dateOf(timeIn(slot, zone)) === dateOf(timeIn(day, zone)));
  return ofDay.find((slot) => minuteOf(slot) >= minuteOf(time)) ?? ofDay.at(-1);
}
