/** With a longer delay, a JavaScript timer fires at once. */
const LONGEST_MS = 2 ** 31 - 1;

/** Keeps a wrong value in the configuration from making all apps flood the back end. */
export const clampInterval = (configured: number | undefined, leastMs: number) =>
  Math.min(Math.max(configured || 0, leastMs), LONGEST_MS);
