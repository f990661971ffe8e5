import { useIsFocused } from '@react-navigation/native';
import { Header, type StackHeaderProps } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import { StatusBar } from 'react-native';
import { colors } from '../../theme/colors/colors';
import { InertWhenCovered } from '../InertWhenCovered';

function HeaderStatusBar({ tintColor }: { tintColor?: string }) {
  return useIsFocused() ? <StatusBar barStyle={tintColor === colors.white ? 'light-content' : 'dark-content'} /> : null;
}

/** In browsers, the header is disabled while another screen covers it. */
export const renderHeader = (props: StackHeaderProps, below?: ReactNode) => (
  <InertWhenCovered isScreen={false}>
    <HeaderStatusBar tintColor={props.options.headerTintColor} />
    <Header {...props} />
    {below}
  </InertWhenCovered>
);
