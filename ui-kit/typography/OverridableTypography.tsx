import { type ComponentType, useContext } from 'react';
import type { TextProps, TextStyle } from 'react-native';
import { LargestTextScale, Text } from '../elements/Text';
import { definedOnly } from '../styles/definedOnly';
import type { ColorToken, FontToken, TypographyThemeEntry } from '../theme/ThemeObject';
import { useComponent } from '../theme/themeHooks';
import { transformTypographyStyles } from '../theme/transformStyles';
import { useConfig } from '../theme/UIComponentsProvider';
import type { TypographyVariant } from './typographyStandardValues';

export interface TypographyProps extends TextProps {
  color?: ColorToken;
  font?: FontToken;
  size?: number;
  lineHeight?: number;
  transform?: TextStyle['textTransform'];
  textAlign?: TextStyle['textAlign'];
  textDecorationLine?: TextStyle['textDecorationLine'];
  /** Props for the rendered `Text`, which override the others. */
  xp?: TextProps;
}

/** For a theme or a caller that chooses the component. */
export type TypographyComponent = ComponentType<TypographyProps>;

/** `variant` is the component's key in the theme. */
export function OverridableTypography(props: TypographyProps & { variant: TypographyVariant }) {
  const { variant, color, font, size, lineHeight, transform, textAlign, textDecorationLine, style, xp, ...rest } =
    props;
  const theme = useConfig();
  const { baseStyles, propsBase } = useComponent<TypographyThemeEntry>(variant);
  const overrides = definedOnly({ color, font, size, lineHeight, transform, textAlign, textDecorationLine });
  // Inside `LargestTextScale`, its value replaces the variant's own limit.
  const maxFontSizeMultiplier = useContext(LargestTextScale) ?? propsBase?.maxFontSizeMultiplier;
  const variantStyle = transformTypographyStyles(theme, { ...baseStyles, ...overrides });

  return (
    <Text
      {...propsBase}
      maxFontSizeMultiplier={maxFontSizeMultiplier}
      {...definedOnly(rest)}
      {...xp}
      style={[variantStyle, style, xp?.style]}
    />
  );
}
