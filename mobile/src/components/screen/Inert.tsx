import { isBrowser } from '@corvane/platform';
import type { ReactNode } from 'react';

type InertProps = {
  when: boolean;
  /** The browser tests find screens by the attribute `data-screen`. */
  isScreen?: boolean;
  children: ReactNode;
};

/** In browsers, disables the children, for example because another screen covers them. */
export function Inert({ when, isScreen, children }: InertProps) {
  if (!isBrowser) return children;

  // With `aria-hidden` instead of `inert`, the keyboard and the mouse would still reach the children.
  return (
    <div inert={when} data-screen={isScreen || undefined} style={{ display: 'contents' }}>
      {children}
    </div>
  );
}
