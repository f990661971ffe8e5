import { View } from 'react-native';
import { Text } from '../elements/Text';
import { composeStyles } from '../styles/composeStyles';
import { definedOnly } from '../styles/definedOnly';
import type { AnyStyle, StylesOf } from '../styles/Style';
import type { ColorToken, ComponentThemeEntry } from '../theme/ThemeObject';
import { useColor, useComponent } from '../theme/themeHooks';
import { defineStyles } from '../theme/useThemed';

enum EActiveBadgeComponents {
  ActiveBadge = 'ActiveBadge',
}

const defaultStyles = defineStyles({
  badge: { borderRadius: 10, paddingHorizontal: 6, alignItems: 'center', justifyContent: 'center' },
  badgeText: { fontSize: 12, fontWeight: '700' },
});

/**
 * The props of `ActiveBadge`: a dot on an icon, for example if the customer has deals, or a badge with a short text.
 */
export interface ActiveBadgeProps {
  badgeTitle?: string;
  /** Shows the badge without its text, as a dot. Set the dot's size with `style`. */
  showIndicator?: boolean;
  badgeColor?: ColorToken;
  badgeTextColor?: string;
  style?: AnyStyle;
  styles?: StylesOf<typeof defaultStyles>;
}

/**
 * A dot that marks an icon as active, for example if the customer has deals. Can also be a small round badge with a
 * short text, such as a count.
 */
export function ActiveBadge(ownProps: ActiveBadgeProps) {
  const entry = useComponent<ComponentThemeEntry<ActiveBadgeProps>>(EActiveBadgeComponents.ActiveBadge);
  const props = { ...entry.baseProps, ...ownProps };
  const { badgeTitle, showIndicator, badgeColor = 'primary.main', badgeTextColor, style } = props;
  const backgroundColor = useColor(badgeColor);
  if (!badgeTitle && !showIndicator) return null;

  // Let the theme's `baseStyles` override the `styles` prop, unlike in most components. Keep this order, because it is
  // part of the public API of `ui-kit`. Theme tokens such as "primary.main" don't work in `baseStyles`, because
  // `composeStyles` doesn't convert them to colors.
  const styles = composeStyles(defaultStyles, props.styles, entry.baseStyles);
  return (
    <View style={[styles.badge, style, { backgroundColor }]}>
      {!showIndicator && <Text style={definedOnly({ ...styles.badgeText, color: badgeTextColor })}>{badgeTitle}</Text>}
    </View>
  );
}
