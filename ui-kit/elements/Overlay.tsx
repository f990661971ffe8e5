import type { ViewProps } from 'react-native';
import { SKIPPED_BY_KEYBOARD } from '../accessibility/skippedByKeyboard';
import { Touchable } from './Touchable';

export interface OverlayProps extends ViewProps {
  onPress?: () => void;
}

// Hides the browser's focus outline. React Native's types don't allow `outlineStyle: 'none'`.
const FREE_SPACE = { flex: 1, outlineStyle: 'solid', outlineWidth: 0 } as const;

/** The area around a sheet or dialog. Keyboards and screen readers skip it, so also add a close button. */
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
