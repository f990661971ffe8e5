import { isBrowser } from '@corvane/platform';
import { Keyboard } from 'react-native';
import { Touchable, type TouchableProps } from '../../elements/Touchable';

interface PickerTouchableProps extends TouchableProps {
  label?: string;
  value?: string;
  isOpen?: boolean;
  /** The id of the element that shows the field's error. */
  errorId?: string;
  onPress?: () => void;
}

/** Only one picker is open at a time, so every field names the same id as what it controls. */
export const OPEN_PICKER_ID = 'openPicker';

/** The box of a field that opens a picker: screen readers tell its label and its value. */
export function PickerTouchable({ label, value, isOpen = false, errorId, onPress, ...rest }: PickerTouchableProps) {
  return (
    <Touchable
      role="combobox"
      accessibilityLabel={label}
      aria-expanded={isOpen}
      aria-controls={isOpen ? OPEN_PICKER_ID : undefined}
      // A browser reads the value from the box's content.
      aria-valuetext={isBrowser ? undefined : value}
      {...{ 'aria-invalid': errorId !== undefined, 'aria-describedby': errorId }}
      {...rest}
      onPress={() => {
        Keyboard.dismiss();
        onPress?.();
      }}
    />
  );
}
