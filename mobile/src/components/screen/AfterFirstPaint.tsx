import { type ReactNode, useDeferredValue } from 'react';

/**
 * Renders its children after the first paint, so that a press doesn't wait for them. Use it for the invisible end of a
 * long page.
 */
export function AfterFirstPaint({ children }: { children: ReactNode }) {
  return useDeferredValue(true, false) ? children : null;
}
