import type { IconName } from '../icon/iconNames';
import type { ComponentThemeEntry } from '../theme/ThemeObject';
import { useComponent } from '../theme/themeHooks';
import { ENavHeaderComponents } from './ENavHeaderComponents';
import { HeaderButton, type HeaderButtonProps } from './HeaderButton';
import { HeaderPosition } from './HeaderPosition';

export const DEFAULT_HEADER_BUTTON_LEFT_CLOSE_ICON = 'close';
const DEFAULT_ICON_SIZE = 18;

export interface HeaderButtonLeftProps extends HeaderButtonProps {
  /** Shows a close icon instead of the back arrow. */
  closeButton?: boolean;
  closeButtonIconName?: IconName;
}

export function HeaderButtonLeft(ownProps: HeaderButtonLeftProps) {
  const { baseProps } = useComponent<ComponentThemeEntry<HeaderButtonLeftProps>>(ENavHeaderComponents.HeaderButtonLeft);
  const { closeButton, closeButtonIconName, iconName, iconSize, ...rest } = { ...baseProps, ...ownProps };

  return (
    <HeaderButton
      position={HeaderPosition.LEFT}
      iconName={closeButton ? closeButtonIconName || DEFAULT_HEADER_BUTTON_LEFT_CLOSE_ICON : iconName}
      iconSize={iconSize ?? DEFAULT_ICON_SIZE}
      accessibilityLabel={closeButton ? 'Close' : 'Back'}
      // The back buttons of two pages count as one, so that a quick second press isn't ignored.
      sameControlAs={closeButton ? undefined : 'back'}
      {...rest}
    />
  );
}
