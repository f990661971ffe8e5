import { useBackButton } from '@corvane/platform';
import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';

/** Disables the back button on a loader, because only the app may close the loader. */
export function BlockBackButton({ children }: { children: ReactNode }) {
  useBackButton(() => true, useIsFocused());
  return children;
}
