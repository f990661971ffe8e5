import { View } from 'react-native';
import type { AccessibilityPropsWithTestID } from '../accessibility/accessibilityProps';
import { LARGEST_SCALE_IN_SMALL_SPACES, Text } from '../elements/Text';
import { definedOnly } from '../styles/definedOnly';
import type { AnyStyle, StylesOf } from '../styles/Style';
import type { ColorToken, PromotionBadgeThemeEntry } from '../theme/ThemeObject';
import { useColor, useComponent, useTransformConfigStyle } from '../theme/themeHooks';
import { defineStyles, useThemed } from '../theme/useThemed';

const THEME_KEY = 'PromotionBadge';

const defaultStyles = defineStyles({
  badge: {
    height: 21,
    alignSelf: 'flex-start',
    justifyContent: 'center',
    paddingHorizontal: 6,
    backgroundColor: 'common.black',
  },
  badgeText: { font: 'primary.bold', fontSize: 10, color: 'common.white' },
  triangle: {
    position: 'absolute',
    top: 0,
    right: -11,
    borderRightWidth: 11,
    borderTopWidth: 21,
    borderRightColor: 'transparent',
    borderTopColor: 'common.black',
  },
});

export interface PromotionBadgeProps extends AccessibilityPropsWithTestID {
  text?: string;
  badgeColor?: ColorToken;
  /** For badges such as "New", to which the theme adds `basePromoStyles`. */
  isPromo?: boolean;
  containerStyle?: AnyStyle;
  textStyle?: AnyStyle;
  styles?: StylesOf<typeof defaultStyles>;
}

export function PromotionBadge(ownProps: PromotionBadgeProps) {
  const [props, styles] = useThemed(THEME_KEY, ownProps, defaultStyles);
  const { text, badgeColor, isPromo, containerStyle, textStyle, ...rest } = props;
  const { basePromoStyles } = useComponent<PromotionBadgeThemeEntry>(THEME_KEY);
  const promo = useTransformConfigStyle(isPromo ? basePromoStyles : undefined);
  const color = useColor(badgeColor, true) || undefined;

  return (
    <View {...rest} style={[styles.badge, promo.badge, definedOnly({ backgroundColor: color }), containerStyle]}>
      <Text
        numberOfLines={1}
        maxFontSizeMultiplier={LARGEST_SCALE_IN_SMALL_SPACES}
        style={[styles.badgeText, promo.badgeText, textStyle]}
      >
        {text}
      </Text>
      <View style={[styles.triangle, promo.triangle, definedOnly({ borderTopColor: color })]} />
    </View>
  );
}
