import { isBrowser } from '@corvane/platform';
import type { ReactNode } from 'react';

type InertProps = {
  when: boolean;
  /** Marks a whole screen, which the keyboard's focus enters when it comes to the front. */
  isScreen?: boolean;
  children: ReactNode;
};

/** Keeps a browser's Tab key and pointer out of controls that `aria-hidden` hides from screen readers only. */
export function Inert({ when, isScreen, children }: InertProps) {
  if (!isBrowser) return children;

  return (
    <div inert={when} data-screen={isScreen || undefined} style={{ display: 'contents' }}>
      {children}
    </div>
  );
}
