import type { ViewProps } from 'react-native';
import { SKIPPED_BY_KEYBOARD } from '../accessibility/skippedByKeyboard';
import { Touchable } from './Touchable';

/** The props of `Overlay`, the area around a sheet or dialog. */
export interface OverlayProps extends ViewProps {
  onPress?: () => void;
}

// Hides the focus outline. In browsers, an opening `NativeModal` can focus this area. The outline would then frame half
// the screen.
const FREE_SPACE = { flex: 1, outlineStyle: 'solid', outlineWidth: 0 } as const;

/**
 * The area around a sheet or dialog, usually for closing it by a press. Keyboards and screen readers skip this area, so
 * also add a close button.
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
