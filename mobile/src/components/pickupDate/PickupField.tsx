import { PrivacyWrapper } from '@corvane/platform';
import { getAccessibilityLabel, Label, Text, Touchable } from '@corvane/ui-kit';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { EQuantumPrivacy } from '../../config/constants/logging';
import { colors } from '../../theme/colors/colors';
import { DEFAULT_OPACITY } from '../../theme/constants';
import { inputs } from '../../theme/sheets/inputs';

export type PickupFieldProps = {
  onPick?: () => void;
  value?: string;
  label?: string;
  placeholder?: string;
  style?: { container?: StyleProp<ViewStyle>; text?: StyleProp<TextStyle>; placeholder?: StyleProp<TextStyle> };
  isRequired?: boolean;
  isDisabled?: boolean;
  /** Keeps the value out of session recordings. */
  quantumComponentType?: EQuantumPrivacy;
};

/** A labelled box that shows a value; its caller styles it and opens the choice. */
export function PickupField(props: PickupFieldProps) {
  const { onPick, value, label = '', placeholder, style, isRequired, isDisabled, quantumComponentType } = props;
  const valueText = <Text style={[style?.text, isDisabled && styles.disabledText]}>{value}</Text>;
  const privacy = quantumComponentType === EQuantumPrivacy.ENCRYPT ? EQuantumPrivacy.ENCRYPT : EQuantumPrivacy.MASK;
  const shownValue = quantumComponentType ? <PrivacyWrapper privacy={privacy}>{valueText}</PrivacyWrapper> : valueText;

  return (
    <View>
      <Label label={label} isRequired={isRequired} testID={`${label} Label`} />
      <Touchable
        {...getAccessibilityLabel([label, value || placeholder].filter(Boolean).join(', '), `${label}Field`)}
        activeOpacity={DEFAULT_OPACITY}
        disabled={isDisabled}
        onPress={onPick}
      >
        <View style={[styles.box, style?.container, isDisabled && styles.disabledBox]}>
          {placeholder && !value ? (
            <Text style={[inputs.placeholder, style?.placeholder]}>{placeholder}</Text>
          ) : (
            shownValue
          )}
        </View>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 12, borderWidth: 1, borderColor: colors.black },
  disabledBox: { backgroundColor: colors.gray1, borderColor: colors.gray4 },
  disabledText: { color: colors.gray5 },
});
