import { type ReactNode, useDeferredValue } from 'react';

/**
 * Renders its children after the first paint, so that the page opens faster. Use it for content further down the page.
 */
export function AfterFirstPaint({ children }: { children: ReactNode }) {
  return useDeferredValue(true, false) ? children : null;
}
