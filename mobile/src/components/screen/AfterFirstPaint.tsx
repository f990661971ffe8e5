import { type ReactNode, useDeferredValue } from 'react';

/** Makes a page open faster. Use this component for content further down the page. */
export function AfterFirstPaint({ children }: { children: ReactNode }) {
  return useDeferredValue(true, false) ? children : null;
}
