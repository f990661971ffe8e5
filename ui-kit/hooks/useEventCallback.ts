import { useCallback, useInsertionEffect, useRef } from 'react';

/** A function that calls the latest `callback`. Subscriptions rely on its identity never changing. */
export function useEventCallback<Args extends unknown[], Result>(callback: (...args: Args) => Result) {
  const latest = useRef(callback);
  useInsertionEffect(() => {
    latest.current = callback;
  });
  return useCallback((...args: Args) => latest.current(...args), []);
}
