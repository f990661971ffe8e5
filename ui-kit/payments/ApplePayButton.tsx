/*
 * Draws a black button with an optional text before a wallet logo. `BaseButton` handles the press,
 * and this component supplies the content, the colors and the accessible name. Props that it
 * doesn't use itself go on to `BaseButton`.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { BaseButton } from '../buttons/namedButtons';
import type { ButtonProps } from '../buttons/OverridableButton';
import { Text } from '../elements/Text';
import type { FlatStyle, StylesOf } from '../styles/Style';
import { defineStyles, useThemed } from '../theme/useThemed';
import { WalletPayLogo } from './WalletPayLogo';

export enum EApplePayButtonComponents {
  ApplePayButton = 'ApplePayButton',
}

const defaultStyles = defineStyles({
  container: { flexDirection: 'row', alignItems: 'center', height: 50, backgroundColor: '#000' },
  text: { display: 'none' },
  preIconTextWrapper: {},
  preIconText: { color: 'common.white', fontSize: 20, lineHeight: 28, fontWeight: '500', marginRight: 4 },
  icon: { color: 'common.white' },
});

/**
 * `styles` is replaced because the keys differ from those of other buttons, and `children` is left
 * out because the text and logo take that place.
 */
export interface ApplePayButtonProps extends Omit<ButtonProps, 'styles' | 'children'> {
  /** Such as "Pay with". */
  text?: string;
  /** Replaces the default logo, for example with Apple's official one. */
  logoComponent?: ComponentType<{ style?: FlatStyle }>;
  styles?: StylesOf<typeof defaultStyles>;
}

/** Only the look. The caller starts the payment in `onPress`. */
export function ApplePayButton(ownProps: ApplePayButtonProps) {
  const [props, styles] = useThemed(EApplePayButtonComponents.ApplePayButton, ownProps, defaultStyles);
  // `text` must stay out of `rest`, because it is drawn below as a child. `Logo` needs its capital
  // letter, or JSX would take it for a built-in element.
  const { text, logoComponent: Logo = WalletPayLogo, style, ...rest } = props;

  // `rest` comes after the label and `textStyle`, so a caller can replace both, but before
  // `style`, which is merged. The text "Pay with" gives the name "Pay with Apple Pay".
  return (
    <BaseButton
      accessibilityLabel={text ? `${text} Apple Pay` : 'Apple Pay'}
      textStyle={styles.text}
      {...rest}
      style={[styles.container, style]}
    >
      {text ? (
        <View style={styles.preIconTextWrapper}>
          <Text style={styles.preIconText}>{text}</Text>
        </View>
      ) : null}
      <Logo style={styles.icon} />
    </BaseButton>
  );
}
