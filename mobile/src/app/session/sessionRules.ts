/**
 * True if `seconds` contains a number. A blank string means that no interval is set. `Number` would convert it to 0,
 * and every session would expire at once.
 */
export const isNumberOfSeconds = (seconds: string) => seconds.trim() !== '' && !Number.isNaN(Number(seconds));

export const hasSessionExpired = (startTime: Date | string, seconds: string, now: number) =>
  (now - new Date(startTime).getTime()) / 1000 >= Number(seconds);
