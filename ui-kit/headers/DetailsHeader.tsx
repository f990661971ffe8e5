import { isValidElement, type ReactNode } from 'react';
import { type TextProps, View } from 'react-native';
import { composeStyles } from '../styles/composeStyles';
import type { AnyStyle, StylesOf } from '../styles/Style';
import type { ComponentThemeEntry } from '../theme/ThemeObject';
import { useComponent } from '../theme/themeHooks';
import { defineStyles, useThemedStyles } from '../theme/useThemed';
import type { TypographyComponent } from '../typography/OverridableTypography';
import { HeaderTwo } from '../typography/variants';

export enum EDetailsHeaderComponents {
  DetailsHeader = 'DetailsHeader',
}

const defaultStyles = defineStyles({
  container: { flexDirection: 'row', alignItems: 'center' },
  bookmark: { width: 13, height: 10, marginRight: 6, backgroundColor: 'primary.main' },
  text: { flexShrink: 1 },
});

/** Text props apply to the text, and `style` to the row around it. */
export interface DetailsHeaderProps extends Omit<TextProps, 'style'> {
  headerComponent?: TypographyComponent;
  hasBookmark?: boolean;
  /** Like `style`, which wins. */
  containerStyle?: AnyStyle;
  headerStyle?: AnyStyle;
  bookmarkStyle?: AnyStyle;
  style?: AnyStyle;
  styles?: StylesOf<typeof defaultStyles>;
}

const isHeading = (children: ReactNode) =>
  typeof children === 'string' || Array.isArray(children) ? children.length > 0 : isValidElement(children);

/** A section's heading. `hasBookmark` adds a small colored box before the text. */
export function DetailsHeader(ownProps: DetailsHeaderProps) {
  const entry = useComponent<ComponentThemeEntry<DetailsHeaderProps>>(EDetailsHeaderComponents.DetailsHeader);
  const { children, headerComponent, hasBookmark, ...others } = { ...entry.baseProps, ...ownProps };
  const { containerStyle, headerStyle, bookmarkStyle, styles: ownStyles, style, ...rest } = others;
  const styles = composeStyles(
    useThemedStyles(defaultStyles, entry.baseStyles),
    { container: containerStyle, bookmark: bookmarkStyle, text: headerStyle },
    ownStyles,
  );
  const Heading = headerComponent ?? HeaderTwo;

  return (
    <View style={[styles.container, style]}>
      {hasBookmark && <View style={styles.bookmark} />}
      {isHeading(children) && (
        <Heading xp={{ accessibilityRole: 'header', ...rest, style: styles.text }}>{children}</Heading>
      )}
    </View>
  );
}
