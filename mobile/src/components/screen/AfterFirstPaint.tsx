import { type ReactNode, useDeferredValue } from 'react';

/**
 * Renders its children only after the first paint, so that the page opens faster after a press. Use it for the part of
 * a long page that the customer has to scroll to.
 */
export function AfterFirstPaint({ children }: { children: ReactNode }) {
  return useDeferredValue(true, false) ? children : null;
}
