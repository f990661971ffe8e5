import { isBrowser } from '@corvane/platform';
import { useNavigationState } from '@react-navigation/native';
import type { ReactNode } from 'react';

/** A browser would go on laying out and painting the tabs behind the chosen one, which a phone takes off the screen. */
export function TabScene({ name, children }: { name: string; children: ReactNode }) {
  const isChosen = useNavigationState(({ routes, index }) => routes[index]?.name === name);
  if (!isBrowser) return children;

  const contentVisibility = isChosen ? 'visible' : 'hidden';
  return (
    <div style={{ display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0, contentVisibility }}>{children}</div>
  );
}
