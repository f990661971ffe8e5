/*
 * Draws a bordered link with an icon before its title, for adding a payment method. The caller's
 * props and the default styles pass through `useThemed`, and what comes back sets up a
 * `SecondaryLink` with an `Icon` as its child. The icon's color has two sources, a style and a
 * prop, and the prop wins.
 */
import { SecondaryLink } from '../buttons/namedButtons';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/iconNames';
import { definedOnly } from '../styles/definedOnly';
import type { AnyStyle, StylesOf } from '../styles/Style';
import type { ColorToken } from '../theme/ThemeObject';
import { useColor } from '../theme/themeHooks';
import { defineStyles, useThemed } from '../theme/useThemed';

export enum EAddNewPaymentItemButtonComponents {
  AddNewPaymentItemButton = 'AddNewPaymentItemButton',
}

/**
 * Applied with `??` while rendering, so null falls back to it as undefined does.
 */
export const DEFAULT_ADD_NEW_ITEM_PAYMENT_BUTTON_ICON_NAME = 'add';
/**
 * Part of `iconStyle` rather than a fallback for `iconColor`, so it applies as long as no
 * `iconColor` is given.
 */
export const DEFAULT_ADD_NEW_ITEM_PAYMENT_BUTTON_ICON_COLOR = 'common.black';
export const DEFAULT_ADD_NEW_ITEM_PAYMENT_BUTTON_ICON_SIZE = 14;

const defaultStyles = defineStyles({
  // `SecondaryLink` shows its children, such as the icon, last. Reversed, the icon is before the title.
  container: {
    flexDirection: 'row-reverse',
    justifyContent: 'flex-end',
    height: 'auto',
    minHeight: 50,
    paddingHorizontal: 20,
    paddingVertical: 8,
    backgroundColor: 'grey.1',
    borderWidth: 1,
    borderColor: 'grey.4',
    borderRadius: 6,
  },
  buttonText: { marginLeft: 5, textAlign: 'left' },
  iconStyle: { color: DEFAULT_ADD_NEW_ITEM_PAYMENT_BUTTON_ICON_COLOR },
});

export interface AddNewPaymentItemButtonProps {
  buttonTitle?: string;
  /**
   * Called without the press event.
   */
  onPress?: () => void;
  /** Despite its name, the `testID`. */
  buttonAccessibilityLabel?: string;
  iconName?: IconName;
  iconColor?: ColorToken;
  iconSize?: number;
  /**
   * Comes after `styles.container`, so it wins where both set the same key.
   */
  style?: AnyStyle;
  buttonTextStyle?: AnyStyle;
  styles?: StylesOf<typeof defaultStyles>;
}

/** A link that adds a payment method, such as another gift card. */
export function AddNewPaymentItemButton(ownProps: AddNewPaymentItemButtonProps) {
  const [props, styles] = useThemed(
    EAddNewPaymentItemButtonComponents.AddNewPaymentItemButton,
    ownProps,
    defaultStyles,
  );
  const { buttonTitle, onPress, buttonAccessibilityLabel, iconName, iconColor, iconSize, style, buttonTextStyle } =
    props;
  // Goes last in the icon's style array, so with `primary.main` the glyph takes that color and not
  // the black of `iconStyle`.
  const color = useColor(iconColor, true);

  return (
    <SecondaryLink
      text={buttonTitle}
      testID={buttonAccessibilityLabel}
      onPress={() => onPress?.()}
      style={[styles.container, style]}
      textStyle={[styles.buttonText, buttonTextStyle]}
    >
      <Icon
        name={iconName ?? DEFAULT_ADD_NEW_ITEM_PAYMENT_BUTTON_ICON_NAME}
        size={iconSize ?? DEFAULT_ADD_NEW_ITEM_PAYMENT_BUTTON_ICON_SIZE}
        style={[styles.iconStyle, definedOnly({ color })]}
      />
    </SecondaryLink>
  );
}
