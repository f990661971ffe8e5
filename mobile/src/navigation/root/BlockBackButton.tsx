import { useBackButton } from '@corvane/platform';
import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';

/** Disables the phone's back button on a loader. The loader closes by itself, or the code that opened it closes it. */
export function BlockBackButton({ children }: { children: ReactNode }) {
  useBackButton(() => true, useIsFocused());
  return children;
}
