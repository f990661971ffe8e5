import { isBrowser } from '@corvane/platform';
import type { ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Touchable, type TouchableProps } from '../../elements/Touchable';

interface PickerTouchableProps extends Omit<TouchableProps, 'children'> {
  label?: string;
  value?: string;
  isOpen?: boolean;
  /** The id of the element with the field's error. Only set it with an error, because it marks the field as invalid. */
  errorId?: string;
  onPress?: () => void;
  children?: ReactNode;
}

/** For `aria-controls`. One id is enough, because only one picker is open at a time. */
export const OPEN_PICKER_ID = 'openPicker';

export function PickerTouchable(props: PickerTouchableProps) {
  const { label, value, isOpen = false, errorId, onPress, children, ...rest } = props;
  // Firefox doesn't read the value of a `combobox` without text input, so add it to the label.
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
        // Hide the value, or Chromium would read it twice, because the label already contains it.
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
