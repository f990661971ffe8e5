export const MINUTE = 60_000;
export const DAY = 24 * 60 * MINUTE;

export const isoOf = (instant: number): string => new Date(instant).toISOString();
