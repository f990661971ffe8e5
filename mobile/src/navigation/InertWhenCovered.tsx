import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Inert } from '../components/screen/Inert';

/** The navigators hide a covered screen from screen readers, but a browser's Tab key would still reach its controls. */
export function InertWhenCovered({ isScreen = true, children }: { isScreen?: boolean; children: ReactNode }) {
  return (
    <Inert when={!useIsFocused()} isScreen={isScreen}>
      {children}
    </Inert>
  );
}
