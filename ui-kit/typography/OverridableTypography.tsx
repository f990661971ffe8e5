import type { ComponentType } from 'react';
import type { TextProps, TextStyle } from 'react-native';
import { Text } from '../elements/Text';
import { definedOnly } from '../styles/definedOnly';
import type { ColorToken, FontToken, TypographyThemeEntry } from '../theme/ThemeObject';
import { useComponent } from '../theme/themeHooks';
import { transformTypographyStyles } from '../theme/transformStyles';
import { useConfig } from '../theme/UIComponentsProvider';
import type { TypographyVariant } from './typographyStandardValues';

/** The props of the kit's text components, such as `HeaderOne`. */
export interface TypographyProps extends TextProps {
  color?: ColorToken;
  font?: FontToken;
  size?: number;
  lineHeight?: number;
  transform?: TextStyle['textTransform'];
  textAlign?: TextStyle['textAlign'];
  textDecorationLine?: TextStyle['textDecorationLine'];
  /**
   * More props for the rendered `Text`. They override the other props. For example, `xp.style` overrides `style` and
   * `color`.
   */
  xp?: TextProps;
}

/** The type of the text components, such as `HeaderOne`. Use it where a theme or a caller chooses the component. */
export type TypographyComponent = ComponentType<TypographyProps>;

/**
 * The base of the kit's text components, such as `HeaderOne`. `variant` is the key under which the theme sets a
 * component's styles and default props.
 */
export function OverridableTypography(props: TypographyProps & { variant: TypographyVariant }) {
  const { variant, color, font, size, lineHeight, transform, textAlign, textDecorationLine, style, xp, ...rest } =
    props;
  const theme = useConfig();
  const { baseStyles, propsBase } = useComponent<TypographyThemeEntry>(variant);
  const overrides = definedOnly({ color, font, size, lineHeight, transform, textAlign, textDecorationLine });
  const variantStyle = transformTypographyStyles(theme, { ...baseStyles, ...overrides });

  return <Text {...propsBase} {...definedOnly(rest)} {...xp} style={[variantStyle, style, xp?.style]} />;
}
