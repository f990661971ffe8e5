import { useBackButton } from '@corvane/platform';
import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';

/** Disables the phone's back button on a loader. The code that opened the loader closes or replaces it later. */
export function BlockBackButton({ children }: { children: ReactNode }) {
  useBackButton(() => true, useIsFocused());
  return children;
}
