const LONGEST_SLEEP_MS = 30 * 60_000;

/**
 * Whether nobody expects any more what a press should have bought then. A customer whose phone has slept for so long has
 * given up the food, or eaten elsewhere.
 */
export const isLongAgo = (pressedAt: number): boolean => Date.now() - pressedAt > LONGEST_SLEEP_MS;
