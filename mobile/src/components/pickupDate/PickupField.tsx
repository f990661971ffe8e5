import { PickupDateField } from '@corvane/ui-kit';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { EQuantumPrivacy } from '../../config/constants/logging';
import { colors } from '../../theme/colors/colors';
import { renderWrapperComponent } from '../../theme/shared/privacy';
import { inputs } from '../../theme/sheets/inputs';

export type PickupFieldProps = {
  onPick?: () => void;
  value?: string;
  label?: string;
  placeholder?: string;
  style?: { container?: StyleProp<ViewStyle>; text?: StyleProp<TextStyle>; placeholder?: StyleProp<TextStyle> };
  isRequired?: boolean;
  isDisabled?: boolean;
  /** How session recordings hide the value: masked or encrypted. */
  quantumComponentType?: EQuantumPrivacy;
};

export const boxStyles = (style: PickupFieldProps['style']) => ({
  container: [styles.box, style?.container],
  text: style?.text,
  placeholder: [inputs.placeholder, style?.placeholder],
});

/** Unused. @public */
export const PickupField = ({ value = '', style, quantumComponentType: privacy, ...field }: PickupFieldProps) => (
  <PickupDateField
    {...field}
    value={value}
    styles={boxStyles(style)}
    {...(privacy && { renderWrapperComponent, wrapperProps: { privacy } })}
  />
);

const styles = StyleSheet.create({
  box: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 12, borderWidth: 1, borderColor: colors.black },
});
