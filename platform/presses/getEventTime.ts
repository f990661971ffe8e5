/** An event that seems older has a wrong timestamp. Even a busy page receives events sooner. */
const LONGEST_DELAY_MS = 10_000;

/** When a browser's event happened, by `performance.now()`, or the present time if its own time is wrong. */
export function getEventTime({ timeStamp }: Pick<Event, 'timeStamp'>): number {
  const now = performance.now();
  // On iPhones, an event's time can be 0.
  return timeStamp > 0 && now - timeStamp < LONGEST_DELAY_MS ? timeStamp : now;
}
