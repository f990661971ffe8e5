import { useLayoutEffect, useRef } from 'react';

/**
 * Returns a function that changes the state and returns the new value. `change` gets the latest value, even if it isn't
 * rendered yet. `change` runs exactly once, so it may send an analytics event. An updater that is passed to `setValue`
 * may not, because React may run it twice.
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
