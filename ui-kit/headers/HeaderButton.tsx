import { Touchable, type TouchableProps } from '../elements/Touchable';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/iconNames';
import { definedOnly } from '../styles/definedOnly';
import type { StylesOf } from '../styles/Style';
import type { ColorToken } from '../theme/ThemeObject';
import { defineStyles, useThemed } from '../theme/useThemed';
import { ENavHeaderComponents } from './ENavHeaderComponents';
import { HeaderPosition } from './HeaderPosition';

const defaultStyles = defineStyles({
  leftTouchable: { width: 30, height: 30, justifyContent: 'center', alignItems: 'flex-start' },
  rightTouchable: { alignItems: 'flex-end' },
  icon: {},
});

export interface HeaderButtonProps extends Omit<TouchableProps, 'children'> {
  iconName?: IconName;
  iconColor?: ColorToken;
  iconSize?: number;
  position?: HeaderPosition;
  /** For screen readers, if `position` is `LEFT`. `HeaderButtonLeft` overrides it with labels such as "Back". */
  arrowIconA11yLabel?: string;
  /** For screen readers, if `position` isn't `LEFT`. A kebab is an icon with three dots. */
  kebabIconA11yLabel?: string;
  styles?: StylesOf<typeof defaultStyles>;
}

export function HeaderButton(ownProps: HeaderButtonProps) {
  const [props, styles] = useThemed(ENavHeaderComponents.HeaderButton, ownProps, defaultStyles);
  const { iconName, iconColor, iconSize, position, arrowIconA11yLabel, kebabIconA11yLabel, style, ...rest } = props;
  const isLeft = position === HeaderPosition.LEFT;

  return (
    <Touchable
      accessibilityLabel={isLeft ? arrowIconA11yLabel : kebabIconA11yLabel}
      testID={isLeft ? 'headerButtonLeft' : 'moreMenuButton'}
      hitSlop={8}
      {...rest}
      style={[styles.leftTouchable, !isLeft && styles.rightTouchable, style]}
    >
      <Icon {...definedOnly({ name: iconName, color: iconColor, size: iconSize })} style={styles.icon} />
    </Touchable>
  );
}
