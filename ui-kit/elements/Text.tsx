import { createContext, type Ref, useContext } from 'react';
import { Text as NativeText, type TextProps as NativeTextProps } from 'react-native';
import type { ColorToken, ComponentThemeEntry } from '../theme/ThemeObject';
import { useColor, useComponent } from '../theme/themeHooks';

export interface TextProps extends NativeTextProps {
  defaultTextColor?: ColorToken;
  ref?: Ref<NativeText>;
}

const IsInsideText = createContext(false);

export function Text(ownProps: TextProps) {
  const { baseProps } = useComponent<ComponentThemeEntry<TextProps>>('Text');
  const { defaultTextColor, style, children, ...rest } = { ...baseProps, ...ownProps };
  const color = useColor(defaultTextColor, true);
  // A nested text takes the colour of the text around it.
  const isNested = useContext(IsInsideText);

  return (
    <NativeText {...rest} style={color && !isNested ? [{ color }, style] : style}>
      <IsInsideText value={true}>{children}</IsInsideText>
    </NativeText>
  );
}
