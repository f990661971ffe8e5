/** A timer with a longer delay would run out at once. */
const LONGEST_MS = 2 ** 31 - 1;

/** An interval that the configuration names. A wrong value there must not make every app flood the back end. */
export const clampInterval = (configured: number | undefined, leastMs: number) =>
  Math.min(Math.max(configured || 0, leastMs), LONGEST_MS);
