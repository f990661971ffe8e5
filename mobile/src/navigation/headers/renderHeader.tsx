import { useIsFocused } from '@react-navigation/native';
import { Header, type StackHeaderProps } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import { StatusBar } from 'react-native';
import { colors } from '../../theme/colors/colors';
import { InertWhenCovered } from '../InertWhenCovered';

/**
 * Makes the phone's status bar (clock, battery) as light or dark as the title of the header in front, because it
 * overlays this header.
 */
function HeaderStatusBar({ tintColor }: { tintColor?: string }) {
  return useIsFocused() ? <StatusBar barStyle={tintColor === colors.white ? 'light-content' : 'dark-content'} /> : null;
}

/**
 * The `header` option of every stack. The header of a covered screen stays rendered, so `InertWhenCovered` keeps the
 * focus out of it.
 */
export const renderHeader = (props: StackHeaderProps, below?: ReactNode) => (
  <InertWhenCovered isScreen={false}>
    <HeaderStatusBar tintColor={props.options.headerTintColor} />
    <Header {...props} />
    {below}
  </InertWhenCovered>
);
