import { isBrowser } from '@corvane/platform';
import type { ReactNode } from 'react';

/** Keeps a browser's Tab key and pointer out of controls that `aria-hidden` hides from screen readers only. */
export function Inert({ when, children }: { when: boolean; children: ReactNode }) {
  if (!isBrowser) return children;

  return (
    <div inert={when} style={{ display: 'contents' }}>
      {children}
    </div>
  );
}
