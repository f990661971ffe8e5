import type { TextProps } from 'react-native';
import { Text } from '../elements/Text';
import { Touchable } from '../elements/Touchable';
import { composeStyles } from '../styles/composeStyles';
import { definedOnly } from '../styles/definedOnly';
import type { AnyStyle, StylesOf } from '../styles/Style';
import type { ColorToken, ComponentThemeEntry } from '../theme/ThemeObject';
import { useColor, useComponent } from '../theme/themeHooks';
import { defineStyles, useThemedStyles } from '../theme/useThemed';
import { ENavHeaderComponents } from './ENavHeaderComponents';

export const DEFAULT_HEADER_TITLE_NUMBER_OF_LINES = 1;
/** Despite its name, the default `testID`. Screen readers don't read it. */
export const DEFAULT_HEADER_TITLE_A11Y_LABEL = 'Search Location';
export const DEFAULT_HEADER_TITLE_MAX_FONT_SIZE_MULTIPLIER = 1.1;
export const DEFAULT_HEADER_TITLE_ELLIPSIS_MODE = 'tail';

const defaultStyles = defineStyles({
  container: { borderWidth: 1, paddingHorizontal: 12, paddingVertical: 6 },
  text: { font: 'primary.main', fontSize: 12, textAlign: 'center' },
});

export interface HeaderTitleProps extends Omit<TextProps, 'style' | 'onPress'> {
  onPress?: () => void;
  textColor?: ColorToken;
  borderColor?: ColorToken;
  borderRadius?: number;
  ellipsisMode?: TextProps['ellipsizeMode'];
  /** Despite its name, the `testID`. */
  a11yLabel?: string;
  style?: AnyStyle;
  styles?: StylesOf<typeof defaultStyles>;
}

/** A pressable text in a header, such as the chosen restaurant's address. */
export function HeaderTitle(ownProps: HeaderTitleProps) {
  const { baseProps, baseStyles } = useComponent<ComponentThemeEntry<HeaderTitleProps>>(
    ENavHeaderComponents.HeaderTitle,
  );
  const {
    onPress,
    textColor,
    borderColor,
    borderRadius,
    numberOfLines = DEFAULT_HEADER_TITLE_NUMBER_OF_LINES,
    ellipsisMode = DEFAULT_HEADER_TITLE_ELLIPSIS_MODE,
    maxFontSizeMultiplier = DEFAULT_HEADER_TITLE_MAX_FONT_SIZE_MULTIPLIER,
    a11yLabel = DEFAULT_HEADER_TITLE_A11Y_LABEL,
    styles: ownStyles,
    style,
    ...rest
  } = { ...baseProps, ...ownProps };
  const text = definedOnly({ color: useColor(textColor, true) });
  const container = definedOnly({ borderColor: useColor(borderColor, true), borderRadius: borderRadius || undefined });
  const styles = composeStyles(useThemedStyles(defaultStyles, baseStyles), { text, container }, ownStyles);

  return (
    <Touchable onPress={() => onPress?.()} style={[styles.container, style]}>
      <Text
        style={styles.text}
        numberOfLines={numberOfLines}
        ellipsizeMode={ellipsisMode}
        {...rest}
        maxFontSizeMultiplier={maxFontSizeMultiplier}
        accessibilityLabel={undefined}
        testID={a11yLabel}
      />
    </Touchable>
  );
}
