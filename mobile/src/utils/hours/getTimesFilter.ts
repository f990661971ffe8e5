import { isSameInstant, isTimeBefore, isTimeStillAvailable } from '@corvane/core';

/** Passes the slots that can still be ordered, from `currentTime` on. "ASAP" or no time sets no lower bound. */
export const getTimesFilter = (currentTime: string, timeZone?: string, asapTime?: string) => (time: string) =>
  isSameInstant(time, asapTime, timeZone) ||
  (!isTimeBefore(time, currentTime, timeZone) && isTimeStillAvailable(time, timeZone));
