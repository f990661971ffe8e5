import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Inert } from '../components/screen/Inert';

/**
 * Keeps the keyboard focus out of a covered screen. The navigators only hide such a screen from screen readers, and a
 * browser's Tab key would still reach its controls.
 */
export function InertWhenCovered({ isScreen = true, children }: { isScreen?: boolean; children: ReactNode }) {
  return (
    <Inert when={!useIsFocused()} isScreen={isScreen}>
      {children}
    </Inert>
  );
}
