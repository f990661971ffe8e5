import { isBrowser } from '@corvane/platform';
import { Keyboard } from 'react-native';
import { Touchable, type TouchableProps } from '../../elements/Touchable';

interface PickerTouchableProps extends TouchableProps {
  label?: string;
  value?: string;
  isOpen?: boolean;
  onPress?: () => void;
}

/** The box of a field that opens a picker: screen readers tell its label and its value. */
export function PickerTouchable({ label, value, isOpen = false, onPress, ...rest }: PickerTouchableProps) {
  return (
    <Touchable
      role="combobox"
      accessibilityLabel={label}
      aria-expanded={isOpen}
      // A browser reads the value from the box's content.
      aria-valuetext={isBrowser ? undefined : value}
      {...rest}
      onPress={() => {
        Keyboard.dismiss();
        onPress?.();
      }}
    />
  );
}
