import { useIsFocused } from '@react-navigation/native';
import { Header, type StackHeaderProps } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import { StatusBar } from 'react-native';
import { colors } from '../../theme/colors/colors';
import { InertWhenCovered } from '../InertWhenCovered';

/**
 * Sets the color of the phone's status bar (clock, battery), which lies over the header: light if the header's title is
 * white, and otherwise dark. Only the header of the page in front does this.
 */
function HeaderStatusBar({ tintColor }: { tintColor?: string }) {
  return useIsFocused() ? <StatusBar barStyle={tintColor === colors.white ? 'light-content' : 'dark-content'} /> : null;
}

/**
 * Renders the header of a stack, and optional banners `below` it. The header of a covered screen stays rendered, so
 * `InertWhenCovered` keeps the keyboard focus out of it.
 */
export const renderHeader = (props: StackHeaderProps, below?: ReactNode) => (
  <InertWhenCovered isScreen={false}>
    <HeaderStatusBar tintColor={props.options.headerTintColor} />
    <Header {...props} />
    {below}
  </InertWhenCovered>
);
