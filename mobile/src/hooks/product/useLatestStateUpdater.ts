import { useLayoutEffect, useRef } from 'react';

/**
 * Returns a function like React's `setState(change)`, which calls `change` with the latest value. React may run
 * `change` twice, but this function never does, so `change` can log events.
 */
export function useLatestStateUpdater<Value>(value: Value, setValue: (value: Value) => void) {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  }, [value]);

  return (change: (current: Value) => Value): Value => {
    const next = change(latest.current);
    // Update the ref at once, because the next change may come before the next render.
    latest.current = next;
    setValue(next);
    return next;
  };
}
