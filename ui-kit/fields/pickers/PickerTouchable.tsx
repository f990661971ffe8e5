import { isBrowser } from '@corvane/platform';
import type { ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Touchable, type TouchableProps } from '../../elements/Touchable';

interface PickerTouchableProps extends Omit<TouchableProps, 'children'> {
  label?: string;
  value?: string;
  isOpen?: boolean;
  /**
   * The id of the element that shows the field's error. Don't set it without an error, because it marks the field as
   * invalid.
   */
  errorId?: string;
  onPress?: () => void;
  children?: ReactNode;
}

/** The id of the open picker, for `aria-controls`. One id is enough, because only one picker is open at a time. */
export const OPEN_PICKER_ID = 'openPicker';

/** The box of a field that opens a picker. Screen readers read its label and its value. */
export function PickerTouchable(props: PickerTouchableProps) {
  const { label, value, isOpen = false, errorId, onPress, children, ...rest } = props;
  // In browsers, add the value to the label, because Firefox doesn't read the value of a `combobox` without text input.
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
        // Hide `children` from screen readers, because the label already contains the value. Chromium would read the
        // value twice.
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
