import { useLayoutEffect, useRef } from 'react';

/**
 * Returns a function that updates the state from its latest value, even if it was changed since the last render. The
 * passed function runs once and at once. So it may send an analytics event, and the new value is returned. An updater
 * for `setValue` can't do this.
 */
export function useLatestStateUpdater<Value>(value: Value, setValue: (value: Value) => void) {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  }, [value]);

  return (change: (current: Value) => Value): Value => {
    const next = change(latest.current);
    latest.current = next;
    setValue(next);
    return next;
  };
}
