/*
 * Draws a round button that holds one icon, themed under the key `StepperButton`.
 */
import { Touchable, type TouchableProps } from '../elements/Touchable';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/iconNames';
import type { StylesOf } from '../styles/Style';
import type { ColorToken } from '../theme/ThemeObject';
import { defineStyles, useThemed } from '../theme/useThemed';

/**
 * The radius is half of 45, which makes a circle; a different size needs a different radius.
 */
const defaultStyles = defineStyles({
  container: { width: 45, height: 45, borderRadius: 22.5, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.3 },
  icon: {},
});

export interface StepperButtonProps extends Omit<TouchableProps, 'children'> {
  iconName: IconName;
  iconSize?: number;
  color?: ColorToken;
  /**
   * Applies only where `color` is missing.
   */
  defaultIconColor?: ColorToken;
  styles?: StylesOf<typeof defaultStyles>;
}

export function StepperButton(ownProps: StepperButtonProps) {
  const [props, styles] = useThemed('StepperButton', ownProps, defaultStyles);
  const { iconName, iconSize = 16, color, defaultIconColor, style, ...rest } = props;

  // The icon's name is the label for screen readers until the caller passes a better one in
  // `rest`. The disabled style comes last, so its opacity wins over one in `style`.
  return (
    <Touchable
      accessibilityLabel={iconName}
      {...rest}
      style={[styles.container, style, rest.disabled && styles.disabled]}
    >
      <Icon name={iconName} size={iconSize} color={color ?? defaultIconColor} style={styles.icon} />
    </Touchable>
  );
}
