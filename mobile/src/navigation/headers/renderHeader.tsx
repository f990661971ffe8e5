import { useIsFocused } from '@react-navigation/native';
import { Header, type StackHeaderProps } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import { StatusBar } from 'react-native';
import { colors } from '../../theme/colors/colors';
import { InertWhenCovered } from '../InertWhenCovered';

/** The phone's clock and battery stand on the bar in front, so they are as light or dark as its title. */
function HeaderStatusBar({ tintColor }: { tintColor?: string }) {
  return useIsFocused() ? <StatusBar barStyle={tintColor === colors.white ? 'light-content' : 'dark-content'} /> : null;
}

/** The `header` option of every stack. The previous screen's header stays in the page, so it must take no focus. */
export const renderHeader = (props: StackHeaderProps, below?: ReactNode) => (
  <InertWhenCovered isScreen={false}>
    <HeaderStatusBar tintColor={props.options.headerTintColor} />
    <Header {...props} />
    {below}
  </InertWhenCovered>
);
