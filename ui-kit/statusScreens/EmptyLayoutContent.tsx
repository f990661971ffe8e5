/*
 * Draws a centred title and subtitle with optional children on one side of them. Props merge
 * first, the theme entry's `baseProps` under the caller's, and the styles are then layered from
 * the same entry. ErrorPage and NotFound build on this component and hand it their extra content
 * as children. Both texts are rendered without a check, so a missing subtitle still leaves its
 * element with the margin of 5.
 */
import { View, type ViewProps } from 'react-native';
import { composeStyles } from '../styles/composeStyles';
import type { AnyStyle, StylesOf } from '../styles/Style';
import type { ComponentThemeEntry } from '../theme/ThemeObject';
import { useComponent } from '../theme/themeHooks';
import { defineStyles, useThemedStyles } from '../theme/useThemed';
import type { TypographyComponent } from '../typography/OverridableTypography';
import { HeaderThree, Paragraph } from '../typography/variants';

export enum EEmptyLayoutContentComponents {
  EmptyLayoutContent = 'EmptyLayoutContent',
}

const defaultStyles = defineStyles({
  notification: { alignItems: 'center', justifyContent: 'center', marginVertical: 20 },
  title: { textAlign: 'center' },
  subtitle: { textAlign: 'center', marginTop: 5, marginHorizontal: 20 },
});

export interface EmptyLayoutContentProps extends ViewProps {
  title?: string;
  subtitle?: string;
  /** Shows the children above the title, not below the subtitle. */
  above?: boolean;
  titleTestID?: string;
  subtitleTestID?: string;
  titleComponent?: TypographyComponent;
  subtitleComponent?: TypographyComponent;
  /** For the title. `customTextStyle` is for the subtitle. `styles` overrides both. */
  customTitleStyle?: AnyStyle;
  customTextStyle?: AnyStyle;
  styles?: StylesOf<typeof defaultStyles>;
}

/** A message, for example instead of an empty list. */
export function EmptyLayoutContent(ownProps: EmptyLayoutContentProps) {
  const entry = useComponent<ComponentThemeEntry<EmptyLayoutContentProps>>(
    EEmptyLayoutContentComponents.EmptyLayoutContent,
  );
  // A prop that the caller passes as an explicit `undefined` still replaces the theme's value,
  // because the spread copies the key.
  const { title, subtitle, above, titleTestID, subtitleTestID, children, ...others } = {
    ...entry.baseProps,
    ...ownProps,
  };
  // Taken out so that `rest` holds only what the `View` should receive.
  const {
    titleComponent,
    subtitleComponent,
    customTitleStyle,
    customTextStyle,
    styles: ownStyles,
    style,
    ...rest
  } = others;
  const themed = useThemedStyles(defaultStyles, entry.baseStyles);
  // Later arguments win property by property: a red `customTitleStyle` with margin 3 under a blue
  // `styles.title` gives a blue title that keeps margin 3.
  const styles = composeStyles(themed, { title: customTitleStyle, subtitle: customTextStyle }, ownStyles);
  const Title = titleComponent ?? HeaderThree;
  const Subtitle = subtitleComponent ?? Paragraph;

  return (
    <View {...rest} style={[styles.notification, style]}>
      {above && children}
      <Title role="heading" testID={titleTestID} style={styles.title}>
        {title}
      </Title>
      <Subtitle testID={subtitleTestID} style={styles.subtitle}>
        {subtitle}
      </Subtitle>
      {!above && children}
    </View>
  );
}
