import { Text, type TextProps } from 'react-native';
import type { StylesOf } from '../styles/Style';
import type { ColorToken } from '../theme/ThemeObject';
import { useColor } from '../theme/themeHooks';
import { defineStyles, useThemed } from '../theme/useThemed';
import { useIconFont } from './iconFont';
import type { IconName } from './iconNames';

export enum EIconComponents {
  Icon = 'Icon',
}

const defaultStyles = defineStyles({ icon: {} });

export interface IconProps extends Omit<TextProps, 'children'> {
  name?: IconName;
  color?: ColorToken;
  size?: number;
  styles?: StylesOf<typeof defaultStyles>;
}

const DEFAULT_COLOR = '#000';

export function Icon(ownProps: IconProps) {
  const [props, styles] = useThemed(EIconComponents.Icon, ownProps, defaultStyles);
  const { name = 'home', color: colorToken = DEFAULT_COLOR, size = 20, style, ...rest } = props;
  const color = useColor(colorToken) ?? DEFAULT_COLOR;
  const font = useIconFont();
  if (!font) return null;

  // Screen readers could read out the icon font's characters, which make no sense as text.
  const isDecoration = !(rest.accessibilityLabel || rest['aria-label'] || rest.onPress);
  return (
    <Text
      allowFontScaling={false}
      aria-hidden={isDecoration}
      {...rest}
      style={[
        { color, fontSize: size, userSelect: 'none' },
        style,
        styles.icon,
        { fontFamily: font.family, fontWeight: 'normal', fontStyle: 'normal' },
      ]}
    >
      {font.glyphs.get(name)}
    </Text>
  );
}
