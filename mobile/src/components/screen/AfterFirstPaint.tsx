import { type ReactNode, useDeferredValue } from 'react';

/** Its children follow in a background render, so that the press does not wait for them: the end of a long page, say. */
export function AfterFirstPaint({ children }: { children: ReactNode }) {
  return useDeferredValue(true, false) ? children : null;
}
