import { Icon, Label, PickerTouchable, Text } from '@corvane/ui-kit';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { byBrand, isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { colors } from '../../theme/colors/colors';
import { DEFAULT_OPACITY } from '../../theme/constants';
import { font } from '../../theme/textStyle';

export type PickupTimeFieldProps = {
  value?: string;
  label?: string;
  isRequired?: boolean;
  shouldHideLabel?: boolean;
  showChevron?: boolean;
  hasError?: boolean;
  disabled?: boolean;
  /** True while the list of times is open. */
  isOpen?: boolean;
  onPick?: () => void;
  /** Replaces the default styles (`styles.frame` and `styles.text`) instead of extending them. */
  style?: { container?: StyleProp<ViewStyle>; text?: StyleProp<TextStyle> };
};

/** `onPick` must open the list of times, which this component doesn't contain. */
export function PickupTimeField(props: PickupTimeFieldProps) {
  const {
    value,
    label = '',
    isRequired,
    shouldHideLabel,
    showChevron,
    hasError,
    disabled,
    isOpen,
    onPick,
    style,
  } = props;
  const textStyle = style?.text ?? styles.text;

  return (
    <View>
      {!shouldHideLabel && <Label label={label} isRequired={isRequired} testID={`${label} Label`} />}
      <PickerTouchable
        label={label}
        value={value}
        isOpen={isOpen}
        testID={`${label}Field`}
        activeOpacity={DEFAULT_OPACITY}
        disabled={disabled}
        onPress={onPick}
        style={[
          styles.row,
          style?.container ?? styles.frame,
          hasError && styles.errorFrame,
          disabled && isBrandIn(BRAND_IDS.Mervos) && styles.dimmed,
        ]}
      >
        <Text style={textStyle}>{value}</Text>
        {showChevron ? (
          <Icon name="expand_more" size={10} color={StyleSheet.flatten(textStyle)?.color?.toString()} />
        ) : null}
      </PickerTouchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  frame: {
    minHeight: 50,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: colors.gray6,
    borderRadius: byBrand({ [BRAND_IDS.Nobix]: 8 }, 0),
  },
  errorFrame: { borderColor: colors.errorRed },
  dimmed: { opacity: 0.3 },
  text: { ...font('form'), fontSize: 16, lineHeight: 24, color: colors.black },
});
