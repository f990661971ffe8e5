import { View } from 'react-native';
import { type AccessibilityPropsWithTestID, getA11PropsForInputElements } from '../accessibility/accessibilityProps';
import { Touchable } from '../elements/Touchable';
import { definedOnly } from '../styles/definedOnly';
import type { AnyStyle, StylesOf } from '../styles/Style';
import type { ColorToken } from '../theme/ThemeObject';
import { useColor } from '../theme/themeHooks';
import { defineStyles, useThemed } from '../theme/useThemed';

const defaultStyles = defineStyles({
  container: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    backgroundColor: 'common.white',
    borderColor: 'grey.6',
  },
  dot: { backgroundColor: 'common.white' },
  disabled: { opacity: 0.4 },
});

const TOUCH_TARGET_SIZE = 45;

export interface RadioButtonProps extends AccessibilityPropsWithTestID {
  isActive?: boolean;
  /** Leave this out if the element around the radio button handles the press. */
  onPress?: () => void;
  disabled?: boolean;
  /** For screen readers. */
  itemName?: string;
  size?: number;
  /** The dot's diameter as a fraction of `size`. */
  iconRatio?: number;
  dotColor?: ColorToken;
  /** While the option is selected. */
  backgroundColor?: ColorToken;
  activeBorderColor?: ColorToken;
  style?: AnyStyle;
  styles?: StylesOf<typeof defaultStyles>;
}

const circle = (diameter: number) => ({ width: diameter, height: diameter, borderRadius: diameter / 2 });

export function RadioButton(ownProps: RadioButtonProps) {
  const [props, styles] = useThemed('RadioButton', definedOnly(ownProps), defaultStyles);
  const {
    isActive,
    onPress,
    disabled,
    itemName,
    size = 24,
    iconRatio = 0.42,
    style,
    dotColor,
    backgroundColor = 'primary.main',
    activeBorderColor = backgroundColor,
    ...rest
  } = props;
  const activeColors = { backgroundColor: useColor(backgroundColor), borderColor: useColor(activeBorderColor) };
  const dotColors = { backgroundColor: useColor(dotColor, true) };

  const button = {
    accessibilityRole: 'radio' as const,
    ...getA11PropsForInputElements(itemName, undefined, disabled, isActive),
    ...rest,
    style: [circle(size), styles.container, style, isActive && definedOnly(activeColors), disabled && styles.disabled],
    children: isActive && <View style={[circle(size * iconRatio), styles.dot, definedOnly(dotColors)]} />,
  };

  const isOnlyPicture = !onPress && rest['aria-hidden'];
  // This radio button is only a picture. With a role, the Tab key would stop at it in browsers.
  if (isOnlyPicture) return <View {...button} accessibilityRole={undefined} />;
  // The element around it handles the press. In browsers, the role `radio` alone would make it focusable.
  if (!onPress) return <View {...button} tabIndex={-1} />;
  return (
    <Touchable {...button} onPress={onPress} disabled={disabled} hitSlop={Math.max(0, TOUCH_TARGET_SIZE - size) / 2} />
  );
}
