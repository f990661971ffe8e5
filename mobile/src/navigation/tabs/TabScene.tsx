import { isBrowser } from '@corvane/platform';
import { useNavigationState } from '@react-navigation/native';
import type { ReactNode } from 'react';

/** Prevents browsers from laying out and painting hidden tabs. On phones, React Navigation detaches hidden tabs. */
export function TabScene({ name, children }: { name: string; children: ReactNode }) {
  const isChosen = useNavigationState(({ routes, index }) => routes[index]?.name === name);
  if (!isBrowser) return children;

  const contentVisibility = isChosen ? 'visible' : 'hidden';
  return (
    <div style={{ display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0, contentVisibility }}>{children}</div>
  );
}
