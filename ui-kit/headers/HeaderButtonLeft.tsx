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

/** The back or close button of a header. */
export function HeaderButtonLeft(ownProps: HeaderButtonLeftProps) {
  const { baseProps } = useComponent<ComponentThemeEntry<HeaderButtonLeftProps>>(ENavHeaderComponents.HeaderButtonLeft);
  const { closeButton, closeButtonIconName, iconName, iconSize, ...rest } = { ...baseProps, ...ownProps };

  return (
    <HeaderButton
      position={HeaderPosition.LEFT}
      iconName={closeButton ? closeButtonIconName || DEFAULT_HEADER_BUTTON_LEFT_CLOSE_ICON : iconName}
      iconSize={iconSize ?? DEFAULT_ICON_SIZE}
      accessibilityLabel={closeButton ? 'Close' : 'Back'}
      // Treat the back buttons of different pages as one button. Otherwise, a quick second press, on the next page,
      // would be ignored.
      sameControlAs={closeButton ? undefined : 'back'}
      {...rest}
    />
  );
}
