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

export interface ActiveBadgeProps {
  badgeTitle?: string;
  /** A dot without text. Set its size with `style`. */
  showIndicator?: boolean;
  badgeColor?: ColorToken;
  badgeTextColor?: string;
  style?: AnyStyle;
  styles?: StylesOf<typeof defaultStyles>;
}

/** A dot that marks an icon as active, or a small round badge with a count. */
export function ActiveBadge(ownProps: ActiveBadgeProps) {
  const entry = useComponent<ComponentThemeEntry<ActiveBadgeProps>>(EActiveBadgeComponents.ActiveBadge);
  const props = { ...entry.baseProps, ...ownProps };
  const { badgeTitle, showIndicator, badgeColor = 'primary.main', badgeTextColor, style } = props;
  const backgroundColor = useColor(badgeColor);
  if (!badgeTitle && !showIndicator) return null;

  // Unlike elsewhere, the theme's `baseStyles` win. They take CSS colors, not theme tokens.
  const styles = composeStyles(defaultStyles, props.styles, entry.baseStyles);
  return (
    <View style={[styles.badge, style, { backgroundColor }]}>
      {!showIndicator && <Text style={definedOnly({ ...styles.badgeText, color: badgeTextColor })}>{badgeTitle}</Text>}
    </View>
  );
}
