/*
 * Draws a box with an icon and an optional label, and presents both to screen readers as one
 * checkbox. The theme entry for the variant gives styles and props by state; its props are layered
 * with the caller's into look, from which the size, icon and background are taken. The component
 * holds no state: isActive comes from the caller, and a press is reported through onPress.
 */
import { View } from 'react-native';
import { getA11PropsForInputElements } from '../accessibility/accessibilityProps';
import { Text } from '../elements/Text';
import { Touchable, type TouchableProps } from '../elements/Touchable';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/iconNames';
import { definedOnly } from '../styles/definedOnly';
import type { StylesOf } from '../styles/Style';
import type { ColorToken, ComponentThemeEntry } from '../theme/ThemeObject';
import { useColor, useComponent } from '../theme/themeHooks';
import { defineStyles, useThemedStyles } from '../theme/useThemed';

export const DEFAULT_CHECKBOX_VARIANT = 'Checkbox';

const defaultStyles = defineStyles({
  wrapper: { flexDirection: 'row', alignItems: 'center' },
  container: {},
  active: {},
  inactive: {},
  disabled: {},
  label: {
    color: 'common.black',
    font: 'secondary.main',
    fontSize: 16,
    lineHeight: 24,
    marginLeft: 8,
    marginTop: 2,
    flexShrink: 1,
  },
  labelActive: {},
  labelInactive: {},
  labelDisabled: {},
  icon: {},
  iconActive: {},
  iconInactive: {},
  iconDisabled: {},
});

/** The caller's props override the theme's. */
export interface CheckboxBaseProps extends Omit<TouchableProps, 'children' | 'style'> {
  size?: number;
  iconName?: IconName;
  iconColor?: ColorToken;
  iconActiveColor?: ColorToken;
  /**
   * The icon's size as a fraction of the box: a size of 24 and a ratio of 0.5 give 12.
   */
  iconRatio?: number;
  backgroundColor?: ColorToken;
  activeBackgroundColor?: ColorToken;
  /** For screen readers, if there is no `label`. Ignored in the theme. */
  itemName?: string;
}

interface PropsByState {
  /** For all boxes. The props below override them. */
  baseProps: CheckboxBaseProps;
  activeProps: CheckboxBaseProps;
  inactiveProps: CheckboxBaseProps;
  disabledProps: CheckboxBaseProps;
}

export type CheckboxThemeEntry = ComponentThemeEntry<PropsByState>;

export interface CheckboxProps extends CheckboxBaseProps {
  isActive?: boolean;
  /** Its key in the theme, such as "CheckboxLarge". */
  variant?: string;
  label?: string;
  borderColor?: ColorToken;
  activeBorderColor?: ColorToken;
  /** Styles only the box, not the label. */
  style?: TouchableProps['style'];
  styles?: StylesOf<typeof defaultStyles>;
}

// Themes can contain untranslated keys, such as "components.checkbox.label", which screen readers would read aloud.
const unlessTextKey = (label?: string) => (label && /^\w+(\.\w+)+$/.test(label) ? undefined : label);

/** Without `onPress`, the element around it handles the press. */
export function Checkbox(props: CheckboxProps) {
  const {
    isActive,
    disabled,
    variant,
    label,
    style,
    styles: ownStyles,
    borderColor,
    activeBorderColor,
    ...own
  } = props;
  const { baseStyles, baseProps: sets } = useComponent<CheckboxThemeEntry>(variant ?? DEFAULT_CHECKBOX_VARIANT);
  const styles = useThemedStyles(defaultStyles, baseStyles, ownStyles);

  // Later spreads win. If the theme's base size is 20 and its disabled size 18, a disabled box
  // gets 18, or 30 if the caller passes 30. In a spread, an undefined prop would erase the theme's
  // value, so own goes through definedOnly first.
  const look: CheckboxBaseProps = {
    ...sets?.baseProps,
    ...(isActive ? sets?.activeProps : sets?.inactiveProps),
    ...(disabled ? sets?.disabledProps : undefined),
    ...definedOnly(own),
  };
  // Taking itemName out keeps it from reaching Touchable. The spoken name below reads it from own,
  // so a theme's itemName has no effect.
  const {
    size = 24,
    iconName = 'check',
    iconRatio = 1,
    iconColor,
    iconActiveColor,
    backgroundColor,
    activeBackgroundColor,
    accessibilityLabel,
    testID,
    itemName: _,
    ...rest
  } = look;

  // An active box doesn't fall back to the normal colours if its active ones are missing, unlike
  // the icon, which then uses iconColor.
  const background = useColor(isActive ? activeBackgroundColor : backgroundColor, true);
  const border = useColor(isActive ? activeBorderColor : borderColor, true);
  const spokenName = own.accessibilityLabel || label || own.itemName || unlessTextKey(accessibilityLabel) || 'checkbox';

  // Without onPress, pointerEvents lets the touch pass to the element around the checkbox. The
  // accessibility helper gets the plain disabled prop, so a missing onPress isn't passed to it as
  // a disabled state. In the box's style list, size and colours come last and override those in
  // style.
  return (
    <Touchable
      accessibilityRole="checkbox"
      {...getA11PropsForInputElements(spokenName, testID, disabled, isActive)}
      {...rest}
      disabled={disabled || !rest.onPress}
      style={[styles.wrapper, !rest.onPress && { pointerEvents: 'none' }]}
    >
      <View
        style={[
          styles.container,
          style,
          isActive ? styles.active : styles.inactive,
          disabled && styles.disabled,
          definedOnly({ width: size, height: size, backgroundColor: background, borderColor: border }),
        ]}
      >
        {iconName ? (
          <Icon
            name={iconName}
            size={size * iconRatio}
            color={(isActive && iconActiveColor) || iconColor}
            style={[styles.icon, isActive ? styles.iconActive : styles.iconInactive, disabled && styles.iconDisabled]}
          />
        ) : null}
      </View>
      {label ? (
        <Text
          style={[styles.label, isActive ? styles.labelActive : styles.labelInactive, disabled && styles.labelDisabled]}
        >
          {label}
        </Text>
      ) : null}
    </Touchable>
  );
}
