/** Durations in milliseconds. */
export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** Converts a time in milliseconds to an ISO string, such as "2027-01-31T18:30:00.000Z". */
export const isoOf = (instant: number): string => new Date(instant).toISOString();
