import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Inert } from '../components/screen/Inert';

/**
 * Keeps the keyboard focus out of a covered screen, because the navigators only hide the screen from screen readers.
 */
export function InertWhenCovered({ isScreen = true, children }: { isScreen?: boolean; children: ReactNode }) {
  return (
    <Inert when={!useIsFocused()} isScreen={isScreen}>
      {children}
    </Inert>
  );
}
