import { useLayoutEffect, useRef } from 'react';

/**
 * Changes a piece of state from its latest value, also when it was changed earlier in the same turn. Unlike an updater
 * given to `setValue`, the change runs once and at once, so it may send an event, and its result comes back.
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
