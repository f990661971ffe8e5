/*
 * Draws the sodium warning icon in a row with a text. Props and styles come from the theme entry
 * for this component combined with the caller's own, and the remaining view props go to the
 * container.
 */
import { View, type ViewProps } from 'react-native';
import { Text } from '../elements/Text';
import { Icon } from '../icon/Icon';
import type { AnyStyle, StylesOf } from '../styles/Style';
import type { ThemeStyles } from '../theme/ThemeObject';
import { defineStyles, useThemed, useThemedStyles } from '../theme/useThemed';
import { ESodiumWarningMessageComponents } from './SodiumWarningMessage';

/**
 * `flexShrink` lets a long text wrap inside the row instead of running past its edge.
 */
const defaultStyles = defineStyles({
  sodiumWarningContainer: { flexDirection: 'row', alignItems: 'center' },
  image: { marginHorizontal: 4 },
  sodiumWarningText: { fontSize: 20, lineHeight: 22, textAlign: 'center', textTransform: 'uppercase', flexShrink: 1 },
});

/**
 * Resolves the same default styles for components that draw this icon with base styles of their
 * own.
 */
export const useSodiumWarningIconStyles = (baseStyles?: ThemeStyles) => useThemedStyles(defaultStyles, baseStyles);

export interface SodiumWarningIconProps extends Omit<ViewProps, 'children'> {
  sodiumWarningText?: string;
  size?: number;
  sodiumWarningTextStyle?: AnyStyle;
  styles?: StylesOf<typeof defaultStyles>;
}

/** The text beside the icon is optional. */
export function SodiumWarningIcon(ownProps: SodiumWarningIconProps) {
  const [props, styles] = useThemed(ESodiumWarningMessageComponents.SodiumWarningIcon, ownProps, defaultStyles);
  const { sodiumWarningText, size = 18, sodiumWarningTextStyle, style, ...rest } = props;

  // The icon is labelled only when there is no text. Otherwise a screen reader would announce the
  // warning twice, once for the icon and once for the words.
  return (
    <View {...rest} style={[styles.sodiumWarningContainer, style]}>
      <Icon
        name="sodium_warning"
        size={size}
        role="img"
        accessibilityLabel={sodiumWarningText ? undefined : 'Sodium warning'}
        style={styles.image}
      />
      <Text style={[styles.sodiumWarningText, sodiumWarningTextStyle]}>{sodiumWarningText}</Text>
    </View>
  );
}
