/*
 * Draws a tab's title in one of two styles, depending on focus, and keeps its size when the
 * phone's font is enlarged.
 */
import { ParagraphHint } from '@corvane/ui-kit';
import type { TextStyle } from 'react-native';

type TabBarLabelProps = { title: string; focused: boolean; activeStyle?: TextStyle; inActiveStyle?: TextStyle };

export const TabBarLabel = ({ title, focused, activeStyle, inActiveStyle }: TabBarLabelProps) => (
  <ParagraphHint allowFontScaling={false} style={focused ? activeStyle : inActiveStyle}>
    {title}
  </ParagraphHint>
);
