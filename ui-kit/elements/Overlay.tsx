import { Pressable, type ViewProps } from 'react-native';
import { useWhileFocused } from '../hooks/useWhileFocused';

export interface OverlayProps extends ViewProps {
  onPress?: () => void;
}

// A browser's dialog gives the focus to its first element, which would frame half the screen.
const FREE_SPACE = { flex: 1, outlineStyle: 'solid', outlineWidth: 0 } as const;

/** The free space beside a sheet. Keyboards and screen readers pass it by: they have the sheet's close button. */
export function Overlay({ onPress, style, ...rest }: OverlayProps) {
  const press = useWhileFocused(onPress);

  return <Pressable accessible={false} tabIndex={-1} onPress={() => press()} {...rest} style={[FREE_SPACE, style]} />;
}
