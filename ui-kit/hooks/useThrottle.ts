import { useRef } from 'react';
import { useEventCallback } from './useEventCallback';

/** Calls `callback` at once, and then ignores further calls for `windowMs`. */
export function useThrottle<Args extends unknown[]>(
  callback: ((...args: Args) => unknown) | undefined,
  windowMs = 1000,
) {
  const lastRunAt = useRef(Number.NEGATIVE_INFINITY);
  return useEventCallback((...args: Args): void => {
    const now = Date.now();
    // Absolute, because the clock may have been set back.
    if (Math.abs(now - lastRunAt.current) < windowMs) return;
    lastRunAt.current = now;
    callback?.(...args);
  });
}
