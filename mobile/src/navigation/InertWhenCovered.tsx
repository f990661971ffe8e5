import { isBrowser } from '@corvane/platform';
import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';

/** The navigators hide a covered screen from screen readers, but a browser's Tab key would still reach its controls. */
export function InertWhenCovered({ children }: { children: ReactNode }) {
  const isInFront = useIsFocused();
  if (!isBrowser) return children;

  return (
    <div inert={!isInFront} style={{ display: 'contents' }}>
      {children}
    </div>
  );
}
