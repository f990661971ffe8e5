import { isBrowser } from '@corvane/platform';
import { useNavigationState } from '@react-navigation/native';
import type { ReactNode } from 'react';

/** Wraps the content of a tab, so that browsers don't lay out and paint hidden tabs. Phones do this by themselves. */
export function TabScene({ name, children }: { name: string; children: ReactNode }) {
  const isChosen = useNavigationState(({ routes, index }) => routes[index]?.name === name);
  if (!isBrowser) return children;

  const contentVisibility = isChosen ? 'visible' : 'hidden';
  return (
    <div style={{ display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0, contentVisibility }}>{children}</div>
  );
}
