import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Inert } from '../components/screen/Inert';

/** In browsers, disables a covered screen, so that the keyboard can't reach its buttons. */
export function InertWhenCovered({ isScreen = true, children }: { isScreen?: boolean; children: ReactNode }) {
  return (
    <Inert when={!useIsFocused()} isScreen={isScreen}>
      {children}
    </Inert>
  );
}
