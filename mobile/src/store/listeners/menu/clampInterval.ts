/** The longest delay that a JavaScript timer supports. With a longer delay, the timer fires at once. */
const LONGEST_MS = 2 ** 31 - 1;

/** Limits a polling interval from the configuration, so that a wrong value doesn't make all apps flood the back end. */
export const clampInterval = (configured: number | undefined, leastMs: number) =>
  Math.min(Math.max(configured || 0, leastMs), LONGEST_MS);
