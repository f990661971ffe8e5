import type { ViewProps } from 'react-native';
import { SKIPPED_BY_KEYBOARD } from '../accessibility/skippedByKeyboard';
import { Touchable } from './Touchable';

export interface OverlayProps extends ViewProps {
  onPress?: () => void;
}

// Hides the focus outline. In browsers, this element can get the focus when the sheet opens, and its outline would
// frame half the screen.
const FREE_SPACE = { flex: 1, outlineStyle: 'solid', outlineWidth: 0 } as const;

/**
 * The area around a sheet or a dialog. A press there should close the sheet. Keyboards and screen readers skip this
 * area, so the sheet needs another way to close, such as a button.
 */
export function Overlay({ onPress, style, ...rest }: OverlayProps) {
  return (
    <Touchable
      {...SKIPPED_BY_KEYBOARD}
      activeOpacity={1}
      onPress={() => onPress?.()}
      {...rest}
      style={[FREE_SPACE, style]}
    />
  );
}
