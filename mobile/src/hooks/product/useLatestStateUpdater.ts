import { useLayoutEffect, useRef } from 'react';

/** Like React's `setState(change)`, but never runs `change` twice, so that `change` can log events. */
export function useLatestStateUpdater<Value>(value: Value, setValue: (value: Value) => void) {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  }, [value]);

  return (change: (current: Value) => Value): Value => {
    const next = change(latest.current);
    // Set this at once, because the next change may come before the next render.
    latest.current = next;
    setValue(next);
    return next;
  };
}
