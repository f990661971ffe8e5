import type { ReactNode } from 'react';
import { type TextProps, View } from 'react-native';
import { Divider } from '../elements/Divider';
import type { AnyStyle, StylesOf } from '../styles/Style';
import type { ColorToken } from '../theme/ThemeObject';
import { defineStyles, useThemed } from '../theme/useThemed';
import { HeaderOne } from '../typography/variants';

export enum ELayoutHeaderComponents {
  LayoutHeader = 'LayoutHeader',
}

const defaultStyles = defineStyles({ container: {}, headerContainer: {}, header: { flexShrink: 1 }, separator: {} });

/** Text props apply to the title, and `style` to the whole header. */
export interface LayoutHeaderProps extends Omit<TextProps, 'style'> {
  rightView?: ReactNode;
  showDivider?: boolean;
  dividerColor?: ColorToken;
  customContainerStyle?: AnyStyle;
  customTextStyle?: AnyStyle;
  style?: AnyStyle;
  styles?: StylesOf<typeof defaultStyles>;
}

/** A screen's title. Depending on the theme, `rightView` is beside or below it. */
export function LayoutHeader(ownProps: LayoutHeaderProps) {
  const [props, styles] = useThemed(ELayoutHeaderComponents.LayoutHeader, ownProps, defaultStyles);
  const {
    rightView,
    showDivider = true,
    dividerColor = 'grey.4',
    customContainerStyle,
    customTextStyle,
    style,
    ...rest
  } = props;

  return (
    <View testID="layoutHeaderContainer" style={[styles.container, style]}>
      <View style={[styles.headerContainer, customContainerStyle]}>
        <HeaderOne accessibilityRole="header" {...rest} style={[styles.header, customTextStyle]} />
        {rightView}
      </View>
      {showDivider && <Divider autoWidth color={dividerColor} style={styles.separator} />}
    </View>
  );
}
