import { useEffect, useRef } from 'react';

/** Returns the value of the previous render, or `undefined` at the first one. */
export function usePrevious<Value>(value: Value): Value | undefined {
  'use no memo';
  const previous = useRef<Value>(undefined);
  useEffect(() => {
    previous.current = value;
  });
  return previous.current;
}
