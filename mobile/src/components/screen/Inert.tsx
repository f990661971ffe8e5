import { isBrowser } from '@corvane/platform';
import type { ReactNode } from 'react';

type InertProps = {
  when: boolean;
  /** True for a whole screen. The keyboard's focus moves into it when it comes to the front. */
  isScreen?: boolean;
  children: ReactNode;
};

/**
 * Disables covered controls in browsers. `aria-hidden` only hides them from screen readers, but not from the keyboard
 * and the mouse.
 */
export function Inert({ when, isScreen, children }: InertProps) {
  if (!isBrowser) return children;

  return (
    <div inert={when} data-screen={isScreen || undefined} style={{ display: 'contents' }}>
      {children}
    </div>
  );
}
