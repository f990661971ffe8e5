/** The longest time that an event waits until a busy page receives it. */
const LONGEST_DELAY_MS = 10_000;

/**
 * Returns when a browser's event happened, by the clock of `performance.now()`. If an event seems older than any delay,
 * its time is wrong, and the present time is returned. On iPhones, some events carry the time 0.
 */
export function getEventTime({ timeStamp }: Pick<Event, 'timeStamp'>): number {
  const now = performance.now();
  return timeStamp > 0 && now - timeStamp < LONGEST_DELAY_MS ? timeStamp : now;
}
