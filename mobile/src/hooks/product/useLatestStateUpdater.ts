import { useLayoutEffect, useRef } from 'react';

/**
 * Returns a function that changes the state and returns the new value. `change` gets the latest value, even if that
 * isn't rendered yet. It runs exactly once, so it may send an analytics event. React may run an updater for `setValue`
 * twice.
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
