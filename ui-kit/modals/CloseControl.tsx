import { Touchable, type TouchableProps } from '../elements/Touchable';
import { Icon } from '../icon/Icon';
import type { FlatStyle } from '../styles/Style';

const DEFAULT_MODAL_CLOSE_ICON_SIZE = 16;

interface CloseControlProps extends Pick<TouchableProps, 'testID' | 'style'> {
  onPress?: () => void;
  iconSize?: number;
  iconStyle: FlatStyle;
}

export function CloseControl({
  onPress,
  iconSize = DEFAULT_MODAL_CLOSE_ICON_SIZE,
  iconStyle,
  ...rest
}: CloseControlProps) {
  return (
    <Touchable aria-label="Close" hitSlop={15} onPress={() => onPress?.()} {...rest}>
      <Icon name="close" size={iconSize} style={iconStyle} />
    </Touchable>
  );
}
