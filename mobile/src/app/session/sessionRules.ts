/** True if the string is a number, such as "1800". False for blank strings, which `Number` converts to 0. */
export const isNumberOfSeconds = (seconds: string) => seconds.trim() !== '' && !Number.isNaN(Number(seconds));

/**
 * True if `seconds` have passed since the customer last used the app. Despite its name, `startTime` is the time of the
 * last use.
 */
export const hasSessionExpired = (startTime: Date | string, seconds: string, now: number) =>
  (now - new Date(startTime).getTime()) / 1000 >= Number(seconds);
