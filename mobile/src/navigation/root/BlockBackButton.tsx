import { useBackButton } from '@corvane/platform';
import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';

/**
 * Keeps the back button from closing a loader. Whoever opened the loader replaces or closes the top route when
 * done, which would then be another screen, or the tabs.
 */
export function BlockBackButton({ children }: { children: ReactNode }) {
  useBackButton(() => true, useIsFocused());
  return children;
}
