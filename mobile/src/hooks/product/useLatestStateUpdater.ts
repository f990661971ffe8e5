import { useLayoutEffect, useRef } from 'react';

/**
 * Returns a function that sets the state to `change(current)`, and returns this new value. `current` is the latest
 * value, even if it isn't rendered yet. `change` runs exactly once, so it may send an analytics event. An updater that
 * is passed to `setValue` may not, because React may run it twice.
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
