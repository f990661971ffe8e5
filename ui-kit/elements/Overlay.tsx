import { Pressable, type ViewProps } from 'react-native';

export interface OverlayProps extends ViewProps {
  onPress?: () => void;
}

/** The free space beside a sheet. Keyboards and screen readers pass it by: they have the sheet's close button. */
export function Overlay({ onPress, style, ...rest }: OverlayProps) {
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={() => onPress?.()} {...rest} style={[{ flex: 1 }, style]} />
  );
}
