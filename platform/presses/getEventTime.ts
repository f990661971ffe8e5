/** If an event seems older than this, its timestamp is treated as wrong. Even a busy page receives events sooner. */
const LONGEST_DELAY_MS = 10_000;

/**
 * Returns when a browser's event happened, by the clock of `performance.now()`. If the event's own time is wrong,
 * returns the present time.
 */
export function getEventTime({ timeStamp }: Pick<Event, 'timeStamp'>): number {
  const now = performance.now();
  // On iPhones, an event's time can be 0.
  return timeStamp > 0 && now - timeStamp < LONGEST_DELAY_MS ? timeStamp : now;
}
