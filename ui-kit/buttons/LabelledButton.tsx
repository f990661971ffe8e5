/*
 * Adds a small tag to an `OverridableButton` by passing it as the button's child. The tag is
 * positioned absolutely, so it takes up no room beside the text. Its two colours come in as theme
 * tokens and are laid over the themed tag styles.
 */
import { View } from 'react-native';
import { Text } from '../elements/Text';
import { definedOnly } from '../styles/definedOnly';
import type { AnyStyle, StylesOf } from '../styles/Style';
import type { ColorToken } from '../theme/ThemeObject';
import { useColor } from '../theme/themeHooks';
import { defineStyles, useThemed } from '../theme/useThemed';
import { type ButtonProps, OverridableButton } from './OverridableButton';
import type { ButtonVariant } from './useTransformedButtonProps';

export enum ELabelledButtonComponents {
  LabelledButton = 'LabelledButton',
}

/**
 * In a button 44 high, a `top` of 90% starts the tag 39.6 points down, so it hangs over the bottom
 * edge. The container's height is only a minimum in the end, because `OverridableButton` converts
 * it.
 */
const defaultStyles = defineStyles({
  container: { height: 44, justifyContent: 'center', alignItems: 'center' },
  text: {},
  label: {
    position: 'absolute',
    width: '80%',
    top: '90%',
    alignSelf: 'center',
    borderRadius: 2,
    padding: 2,
    justifyContent: 'center',
    alignItems: 'center',
  },
  labelText: { fontSize: 10, font: 'primary.main', lineHeight: 12, textAlign: 'center' },
});

/**
 * `children` is left out because the tag takes that slot.
 */
export interface LabelledButtonProps extends Omit<ButtonProps, 'styles' | 'children'> {
  variant?: ButtonVariant;
  label?: string;
  labelBackgroundColor?: ColorToken;
  labelTextColor?: ColorToken;
  buttonStyle?: AnyStyle;
  styles?: StylesOf<typeof defaultStyles>;
}

/** A button with a small tag (`label`) on its bottom edge. */
export function LabelledButton(ownProps: LabelledButtonProps) {
  const [props, styles] = useThemed(ELabelledButtonComponents.LabelledButton, ownProps, defaultStyles);
  const {
    variant = 'BaseLegacy',
    label,
    labelBackgroundColor,
    labelTextColor,
    buttonStyle,
    style,
    textStyle,
    ...rest
  } = props;
  // Either colour may be missing. An undefined value would overwrite the themed colour when the
  // styles are flattened, which is why both go through `definedOnly` below.
  const backgroundColor = useColor(labelBackgroundColor, true);
  const color = useColor(labelTextColor, true);

  // `style` comes after `buttonStyle` and wins where both set a property.
  return (
    <OverridableButton
      {...rest}
      variant={variant}
      style={[styles.container, buttonStyle, style]}
      textStyle={[styles.text, textStyle]}
    >
      <View style={[styles.label, definedOnly({ backgroundColor })]}>
        <Text style={[styles.labelText, definedOnly({ color })]}>{label}</Text>
      </View>
    </OverridableButton>
  );
}
