import { View, type ViewProps } from 'react-native';
import type { AccessibilityPropsWithTestID } from '../accessibility/accessibilityProps';
import { LARGEST_SCALE_IN_SMALL_SPACES } from '../elements/Text';
import { definedOnly } from '../styles/definedOnly';
import type { StylesOf } from '../styles/Style';
import { defineStyles, useThemed } from '../theme/useThemed';
import { ProductLabel } from '../typography/variants';

export enum EBadgeComponents {
  Badge = 'Badge',
}

const DEFAULT_BADGE_FONT_SIZE = 12;

const defaultStyles = defineStyles({ badge: {}, badgeText: {}, badgeTriangle: {} });

export interface BadgeProps extends Omit<ViewProps, 'accessibilityLabel'> {
  badgeText?: string;
  badgeFontSize?: number;
  badgeFontColor?: string;
  badgeBackgroundColor?: string;
  /** Despite its name, all accessibility props of the badge's text. */
  accessibilityLabel?: AccessibilityPropsWithTestID;
  styles?: StylesOf<typeof defaultStyles>;
}

export function Badge({ style, styles: ownStyles, ...ownProps }: BadgeProps) {
  const [props, styles] = useThemed(EBadgeComponents.Badge, { ...ownProps, styles: ownStyles }, defaultStyles);
  const { badgeText, badgeFontSize, badgeFontColor, badgeBackgroundColor, accessibilityLabel, ...rest } = props;
  const background = definedOnly({ backgroundColor: badgeBackgroundColor || undefined });
  const font = definedOnly({
    color: badgeFontColor || undefined,
    fontSize: Number(badgeFontSize) || DEFAULT_BADGE_FONT_SIZE,
  });

  return (
    <View {...rest} style={[styles.badge, style]}>
      <ProductLabel
        maxFontSizeMultiplier={LARGEST_SCALE_IN_SMALL_SPACES}
        {...accessibilityLabel}
        style={[styles.badgeText, font, background]}
      >
        {badgeText}
      </ProductLabel>
      <View style={[styles.badgeTriangle, background]} />
    </View>
  );
}
