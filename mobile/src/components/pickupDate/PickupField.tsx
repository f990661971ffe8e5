import { PickupDateField } from '@corvane/ui-kit';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { EQuantumPrivacy } from '../../config/constants/logging';
import { colors } from '../../theme/colors/colors';
import { renderWrapperComponent } from '../../theme/shared/privacy';
import { inputs } from '../../theme/sheets/inputs';

/** The props of `PickupField`, a box that shows a date, such as the pickup date. A press on the box calls `onPick`. */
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

/** Returns the styles for a simple box with a border. The caller's styles override them. */
export const boxStyles = (style: PickupFieldProps['style']) => ({
  container: [styles.box, style?.container],
  text: style?.text,
  placeholder: [inputs.placeholder, style?.placeholder],
});

/**
 * A field that looks like `PickupDate`, but a press only calls `onPick`, without opening a date picker. No screen uses
 * this, but `components/index.ts` exports it. @public
 */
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
