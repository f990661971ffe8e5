import { type ReactNode, useDeferredValue } from 'react';

/** The end of a long page. It follows in a background render, so the press that opens the page does not wait for it. */
export function BelowTheFold({ children }: { children: ReactNode }) {
  return useDeferredValue(true, false) ? children : null;
}
