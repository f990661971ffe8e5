import { useEffect, useRef } from 'react';

/** The value at the previous drawing. */
export function usePrevious<Value>(value: Value): Value | undefined {
  'use no memo';
  const previous = useRef<Value>(undefined);
  useEffect(() => {
    previous.current = value;
  });
  return previous.current;
}
