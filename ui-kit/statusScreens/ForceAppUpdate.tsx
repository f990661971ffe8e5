/*
 * Fills the screen with a centred header and body above a button that opens `appLink`. The
 * component merges its theme entry with its own props, turns the safe area into padding, and
 * layers that padding between the theme's styles and the caller's. An optional handler runs once
 * the screen has mounted.
 */
import { useContext, useEffect } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { OverridableButton } from '../buttons/OverridableButton';
import type { ButtonVariant } from '../buttons/useTransformedButtonProps';
import { openUrl } from '../device/openUrl';
import { Text } from '../elements/Text';
import { composeStyles } from '../styles/composeStyles';
import type { AnyStyle, StylesOf } from '../styles/Style';
import type { ComponentThemeEntry } from '../theme/ThemeObject';
import { useComponent } from '../theme/themeHooks';
import { defineStyles, useThemedStyles } from '../theme/useThemed';

export enum EForceAppUpdateComponents {
  ForceAppUpdate = 'ForceAppUpdate',
}

/**
 * `content` takes all the height that the button leaves, which centres the texts and keeps the
 * button at the bottom.
 */
const defaultStyles = defineStyles({
  container: { flex: 1 },
  content: { flex: 1, justifyContent: 'center' },
  header: {
    font: 'primary.bold',
    fontSize: 28,
    lineHeight: 28,
    textTransform: 'uppercase',
    textAlign: 'center',
    marginTop: 16,
    marginHorizontal: 16,
    marginBottom: 24,
  },
  body: { font: 'secondary.main', fontSize: 16, lineHeight: 24, textAlign: 'center', marginHorizontal: 16 },
  button: { margin: 16 },
  buttonText: {},
});

export interface ForceAppUpdateProps {
  header?: string;
  body?: string;
  button?: string;
  /** The app's page in the app store. */
  appLink?: string;
  onMount?: () => void;
  buttonVariant?: ButtonVariant;
  /** In addition to the safe area. */
  bottomSpace?: number;
  style?: AnyStyle;
  styles?: StylesOf<typeof defaultStyles>;
}

/** A full-screen message that the app must be updated. */
export function ForceAppUpdate(ownProps: ForceAppUpdateProps) {
  const entry = useComponent<ComponentThemeEntry<ForceAppUpdateProps>>(EForceAppUpdateComponents.ForceAppUpdate);
  const props = { ...entry.baseProps, ...ownProps };
  const { header, body, button, appLink, onMount, buttonVariant = 'Primary', bottomSpace = 0, style } = props;
  // Without a provider the context value is null, so the insets become 0.
  const { top = 0, bottom = 0 } = useContext(SafeAreaInsetsContext) ?? {};
  // With a bottom inset of 34 and a `bottomSpace` of 16, the bottom padding is 50.
  const container = { paddingTop: top, paddingBottom: bottom + bottomSpace };
  // The computed padding wins over a `paddingTop` or `paddingBottom` in the theme's `container`,
  // but `props.styles` can still replace it.
  const styles = composeStyles(useThemedStyles(defaultStyles, entry.baseStyles), { container }, props.styles);

  // The effect runs again whenever `onMount` changes identity. A caller that creates the function
  // inline on each render gets a call after each of those renders, so pass a stable one.
  useEffect(() => {
    onMount?.();
  }, [onMount]);

  return (
    <View style={[styles.container, style]}>
      <View style={styles.content}>
        <Text role="heading" style={styles.header}>
          {header}
        </Text>
        <Text style={styles.body}>{body}</Text>
      </View>
      <OverridableButton
        variant={buttonVariant}
        text={button}
        onPress={() => openUrl(appLink)}
        style={styles.button}
        textStyle={styles.buttonText}
      />
    </View>
  );
}
