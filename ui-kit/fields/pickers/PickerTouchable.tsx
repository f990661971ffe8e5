import { isBrowser } from '@corvane/platform';
import type { ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Touchable, type TouchableProps } from '../../elements/Touchable';

interface PickerTouchableProps extends Omit<TouchableProps, 'children'> {
  label?: string;
  value?: string;
  isOpen?: boolean;
  /** The id of the element that shows the field's error. */
  errorId?: string;
  onPress?: () => void;
  children?: ReactNode;
}

/** Only one picker is open at a time, so every field names the same id as what it controls. */
export const OPEN_PICKER_ID = 'openPicker';

/** The box of a field that opens a picker: screen readers tell its label and its value. */
export function PickerTouchable(props: PickerTouchableProps) {
  const { label, value, isOpen = false, errorId, onPress, children, ...rest } = props;
  // Of a box that isn't typed into, Firefox tells the name and no value.
  const spoken = isBrowser
    ? { 'aria-label': [label, value].filter(Boolean).join(', ') }
    : { accessibilityLabel: label, 'aria-valuetext': value };

  return (
    <Touchable
      role="combobox"
      {...spoken}
      aria-expanded={isOpen}
      aria-controls={isOpen ? OPEN_PICKER_ID : undefined}
      {...{ 'aria-invalid': errorId !== undefined, 'aria-describedby': errorId }}
      {...rest}
      onPress={() => {
        Keyboard.dismiss();
        onPress?.();
      }}
    >
      {isBrowser ? (
        // Chromium would tell the value a second time.
        <View aria-hidden style={styles.unwrapped}>
          {children}
        </View>
      ) : (
        children
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({ unwrapped: { display: 'contents' } });
