import { View } from 'react-native';
import type { AccessibilityPropsWithTestID } from '../accessibility/accessibilityProps';
import { LARGEST_SCALE_IN_SMALL_SPACES, Text } from '../elements/Text';
import type { AnyStyle, StylesOf } from '../styles/Style';
import type { ColorToken } from '../theme/ThemeObject';
import { useColor } from '../theme/themeHooks';
import { defineStyles, useThemed } from '../theme/useThemed';

const HEIGHT = 20;

const defaultStyles = defineStyles({
  container: { flexDirection: 'row', alignSelf: 'flex-start', maxWidth: '100%' },
  body: { height: HEIGHT, flexShrink: 1, justifyContent: 'center', paddingHorizontal: 6 },
  text: { font: 'primary.bold', fontSize: 10, color: 'common.white', textTransform: 'uppercase' },
  triangle: { borderTopWidth: HEIGHT, borderRightWidth: HEIGHT / 2, borderRightColor: 'transparent' },
  swallowtail: {
    borderTopWidth: HEIGHT / 2,
    borderBottomWidth: HEIGHT / 2,
    borderRightWidth: HEIGHT / 3,
    borderRightColor: 'transparent',
  },
});

export interface FlagBadgeProps extends AccessibilityPropsWithTestID {
  text?: string;
  color?: ColorToken;
  /** The right end of the flag: "triangle" is slanted, and "swallowtail" has a V-shaped cut. */
  type?: 'triangle' | 'swallowtail';
  style?: AnyStyle;
  textStyle?: AnyStyle;
  styles?: StylesOf<typeof defaultStyles>;
}

export function FlagBadge(ownProps: FlagBadgeProps) {
  const [props, styles] = useThemed('FlagBadge', ownProps, defaultStyles);
  const { text, color: colorToken = 'primary.main', type = 'swallowtail', style, textStyle, ...rest } = props;
  const color = useColor(colorToken);

  return (
    <View {...rest} style={[styles.container, style]}>
      <View style={[styles.body, { backgroundColor: color }]}>
        <Text numberOfLines={1} maxFontSizeMultiplier={LARGEST_SCALE_IN_SMALL_SPACES} style={[styles.text, textStyle]}>
          {text}
        </Text>
      </View>
      <View style={[styles[type], { borderTopColor: color, borderBottomColor: color }]} />
    </View>
  );
}
