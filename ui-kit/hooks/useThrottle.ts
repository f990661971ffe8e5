import { useRef } from 'react';
import { useEventCallback } from './useEventCallback';

/** The first call runs at once; further ones within the window are dropped, not made up for later. */
export function useThrottle<Args extends unknown[]>(
  callback: ((...args: Args) => unknown) | undefined,
  windowMs = 1000,
) {
  const lastRunAt = useRef(Number.NEGATIVE_INFINITY);
  return useEventCallback((...args: Args): void => {
    const now = Date.now();
    // A clock that was set back must not block the calls until it has caught up.
    if (Math.abs(now - lastRunAt.current) < windowMs) return;
    lastRunAt.current = now;
    callback?.(...args);
  });
}
