import { inZone, type TimeInput } from '@corvane/core';
import { useEffect, useState } from 'react';

/** Returns at least 0, or `NaN` for an invalid time. Despite the name, fetches nothing. */
export const fetchTimeDiffInSeconds = (later: TimeInput, earlier: TimeInput): number =>
  Math.max(0, Math.floor((inZone(later).toMillis() - inZone(earlier).toMillis()) / 1000));

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** For example, "01:05" for 65 seconds. `undefined` if no time is left. */
export const formatTime = (seconds?: number | null): string | undefined =>
  seconds ? `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}` : undefined;

/** Returns `undefined` in the first render. If `end` is removed, the last value stays. */
export function useCountdownTimer(end?: string | null): number | undefined {
  const [secondsLeft, setSecondsLeft] = useState<number>();

  useEffect(() => {
    if (!end) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const tick = () => {
      const seconds = fetchTimeDiffInSeconds(end, Date.now()) || 0;
      setSecondsLeft(seconds);
      if (seconds > 0) timer = setTimeout(tick, 1000);
    };
    tick();
    return () => clearTimeout(timer);
  }, [end]);

  return secondsLeft;
}
