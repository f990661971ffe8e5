/*
 * Shows a divider and below it a sodium warning in which lead words, icon and message run on as
 * one paragraph. The position prop decides on which side of the icon the lead words go, and the
 * message comes last in both cases. Styles are put together from the defaults, the theme's base
 * styles and the caller's own.
 */
import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { Divider } from '../elements/Divider';
import { Icon } from '../icon/Icon';
import { composeStyles } from '../styles/composeStyles';
import type { StylesOf } from '../styles/Style';
import type { ThemeStyles } from '../theme/ThemeObject';
import { useComponent } from '../theme/themeHooks';
import { defineStyles, useThemedStyles } from '../theme/useThemed';
import type { TypographyComponent } from '../typography/OverridableTypography';
import { Paragraph, ParagraphHintStrong } from '../typography/variants';

/**
 * Theme keys for both sodium components. The icon component imports its key from here.
 */
export enum ESodiumWarningMessageComponents {
  SodiumWarningMessage = 'SodiumWarningMessage',
  SodiumWarningIcon = 'SodiumWarningIcon',
}

export enum ESodiumWarningMessageTextPosition {
  /** Despite its name, puts `sodiumMessageText` before the icon, in the same line. */
  BELOW_ICON = 'BELOW_ICON',
  /** Despite its name, puts `sodiumMessageText` after the icon, in the same line. */
  ABOVE_ICON = 'ABOVE_ICON',
}

/**
 * The empty entries are still needed: they give callers a typed name for each part that can be
 * restyled.
 */
const defaultStyles = defineStyles({
  sodiumWarningContainer: {},
  sodiumWarningTextContainer: { paddingVertical: 20 },
  wrapperText: { fontSize: 12, lineHeight: 18 },
  textAbove: {},
  image: {},
  textBelow: {},
});

export const useSodiumWarningMessageStyles = (baseStyles?: ThemeStyles) => useThemedStyles(defaultStyles, baseStyles);

export interface SodiumWarningMessageProps extends Omit<ViewProps, 'children'> {
  message?: ReactNode;
  /** The words before `message`, such as "Warning:". */
  sodiumMessageText?: string;
  sodiumMessagePosition?: ESodiumWarningMessageTextPosition;
  /**
   * Replaces the typography of the lead words only. It is rendered inside a paragraph, so it
   * should be a text component.
   */
  sodiumMessageComponent?: TypographyComponent;
  styles?: StylesOf<typeof defaultStyles>;
}

/**
 * `sodiumMessageComponent` is renamed to `LeadText` because JSX takes a lowercase tag for a
 * built-in element.
 */
export function SodiumWarningMessage({
  message,
  sodiumMessageText,
  sodiumMessagePosition = ESodiumWarningMessageTextPosition.BELOW_ICON,
  sodiumMessageComponent: LeadText = ParagraphHintStrong,
  style,
  styles: ownStyles,
  ...rest
}: SodiumWarningMessageProps) {
  // Only the base styles are read from the theme entry, so the defaults for the other props are
  // the ones in the signature above.
  const { baseStyles } = useComponent(ESodiumWarningMessageComponents.SodiumWarningMessage);
  const styles = composeStyles(useSodiumWarningMessageStyles(baseStyles), ownStyles);
  // A space, because phones ignore margins inside a text.
  const lead = sodiumMessageText && `${sodiumMessageText.trim()} `;

  // With "Warning:" and "Too salty", the default position reads "Warning:", icon, "Too salty", and
  // the other reads icon, "Warning:", "Too salty". The explicit space after the icon separates it
  // from whatever follows.
  return (
    <View {...rest} style={[styles.sodiumWarningContainer, style]}>
      <Divider />
      <View style={styles.sodiumWarningTextContainer}>
        <Paragraph style={styles.wrapperText}>
          {sodiumMessagePosition === ESodiumWarningMessageTextPosition.BELOW_ICON && (
            <LeadText style={styles.textAbove}>{lead}</LeadText>
          )}
          <Icon
            name="sodium_warning"
            size={12}
            role="img"
            accessibilityLabel="Sodium warning symbol"
            style={styles.image}
          />{' '}
          {sodiumMessagePosition === ESodiumWarningMessageTextPosition.ABOVE_ICON && (
            <LeadText style={styles.textBelow}>{lead}</LeadText>
          )}
          {message}
        </Paragraph>
      </View>
    </View>
  );
}
