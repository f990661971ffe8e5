/** A blank string isn't a number, although `Number` converts it to 0. */
export const isNumberOfSeconds = (seconds: string) => seconds.trim() !== '' && !Number.isNaN(Number(seconds));

/** Despite the name, `startTime` is when the customer last used the app. */
export const hasSessionExpired = (startTime: Date | string, seconds: string, now: number) =>
  (now - new Date(startTime).getTime()) / 1000 >= Number(seconds);
