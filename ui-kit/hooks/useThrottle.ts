import { useRef } from 'react';
import { useEventCallback } from './useEventCallback';

/** Returns a function that calls `callback` at once, and then ignores further calls for `windowMs`. */
export function useThrottle<Args extends unknown[]>(
  callback: ((...args: Args) => unknown) | undefined,
  windowMs = 1000,
) {
  const lastRunAt = useRef(Number.NEGATIVE_INFINITY);
  return useEventCallback((...args: Args): void => {
    const now = Date.now();
    // Use the absolute difference. Otherwise, after the clock was set back, all calls would be ignored for a long time.
    if (Math.abs(now - lastRunAt.current) < windowMs) return;
    lastRunAt.current = now;
    callback?.(...args);
  });
}
