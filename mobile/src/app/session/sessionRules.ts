/**
 * True if the string `seconds` is a number. Blank strings don't count: `Number` converts them to 0, and every session
 * would expire at once.
 */
export const isNumberOfSeconds = (seconds: string) => seconds.trim() !== '' && !Number.isNaN(Number(seconds));

export const hasSessionExpired = (startTime: Date | string, seconds: string, now: number) =>
  (now - new Date(startTime).getTime()) / 1000 >= Number(seconds);
