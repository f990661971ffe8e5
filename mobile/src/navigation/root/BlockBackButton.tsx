import { useBackButton } from '@corvane/platform';
import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';

/** For a loader, which only the app may close. */
export function BlockBackButton({ children }: { children: ReactNode }) {
  useBackButton(() => true, useIsFocused());
  return children;
}
