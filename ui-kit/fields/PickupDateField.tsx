import { View } from 'react-native';
import { Text } from '../elements/Text';
import type { StyleMap } from '../styles/Style';
import { Label } from './Label';
import { PickerTouchable } from './pickers/PickerTouchable';
import { defaultWrapperRenderer, type WrappedValueProps } from './wrapperRenderer';

interface PickupDateFieldProps extends WrappedValueProps {
  value: string;
  onPick?: () => void;
  isOpen?: boolean;
  errorId?: string;
  label?: string;
  accessibilityLabel?: string;
  placeholder?: string;
  isRequired?: boolean;
  isDisabled?: boolean;
  isLabelNeeded?: boolean;
  styles: StyleMap<'container' | 'text' | 'placeholder' | 'label'>;
}

/** The label and the box of `PickupDate`. `onPick` must open the date picker. */
export function PickupDateField(props: PickupDateFieldProps) {
  const { value, onPick, isOpen, label = '', placeholder, isRequired, isDisabled, isLabelNeeded, styles } = props;
  const { renderWrapperComponent = defaultWrapperRenderer, wrapperProps } = props;

  return (
    <View>
      <Label
        label={label}
        isRequired={isRequired}
        isLabelNeeded={isLabelNeeded}
        style={styles.label}
        testID={`${label} Label`}
      />
      <PickerTouchable
        label={label || props.accessibilityLabel || placeholder}
        value={value}
        isOpen={isOpen}
        errorId={props.errorId}
        disabled={isDisabled}
        onPress={onPick}
        testID={`${label}Field`}
        style={styles.container}
      >
        {placeholder && !value ? (
          <Text style={styles.placeholder}>{placeholder}</Text>
        ) : (
          renderWrapperComponent({ children: <Text style={styles.text}>{value}</Text>, wrapperProps })
        )}
      </PickerTouchable>
    </View>
  );
}
