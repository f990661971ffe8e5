import { showMyEmoji } from '@corvane/core';
import { FlatButton, type FlatButtonProps, Text } from '@corvane/ui-kit';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '../../theme/colors/colors';
import { font } from '../../theme/textStyle';

export type SizeEntry = { id?: string; size?: string; sizeGroupName?: string };
export type OptionEntry = { id?: string; displayName?: string };
export type WingTypeEntry = { modifierProductId?: string; displayName?: string };

export type GroupSelectorListProps<Size, Option, WingType> = Pick<
  FlatButtonProps,
  'selectedButtonStyle' | 'selectedTextStyle' | 'labelBackgroundColor' | 'labelTextColor' | 'subTextStyle'
> & {
  label?: string;
  /** Of the three lists, the first that has entries is shown. */
  productGroup?: readonly Size[];
  optionProducts?: readonly Option[];
  wingTypeGroup?: readonly WingType[];
  /** The chosen size code, option id or wing type's product id. */
  selectedGroup?: string;
  /** Gets the product id of a size or an option. */
  onPress?: (id: string) => void;
  onWingTypePress?: (entry: WingType) => void;
  /** A tag on the chosen button. */
  buttonLabel?: string;
  getSubText?: (entry: Size | Option | WingType) => string | undefined;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

type Choice = {
  key?: string;
  text?: string;
  subText?: string;
  isSelected: boolean;
  testID: string;
  onPress: () => void;
};

const NO_NAME = showMyEmoji('1F47E');

function choicesOf<Size extends SizeEntry, Option extends OptionEntry, WingType extends WingTypeEntry>(
  props: GroupSelectorListProps<Size, Option, WingType>,
): Choice[] {
  const {
    productGroup,
    optionProducts,
    wingTypeGroup = [],
    selectedGroup = '',
    onPress,
    onWingTypePress,
    getSubText,
  } = props;

  const productChoice = (entry: Size | Option, text = '', isSelected = false): Choice => ({
    key: entry.id,
    text,
    subText: getSubText?.(entry),
    isSelected,
    testID: isSelected ? `selected-${text}` : text,
    onPress: () => entry.id && onPress?.(entry.id),
  });

  if (productGroup?.length)
    return productGroup.map((size) => productChoice(size, size.sizeGroupName, size.size === selectedGroup));
  if (optionProducts?.length)
    return optionProducts.map((option) => productChoice(option, option.displayName, option.id === selectedGroup));
  return wingTypeGroup.map((entry) => ({
    key: entry.modifierProductId,
    text: entry.displayName,
    subText: getSubText?.(entry),
    isSelected: entry.modifierProductId === selectedGroup,
    testID: 'wingTypeButton',
    onPress: () => onWingTypePress?.(entry),
  }));
}

/** A row of equally wide buttons for a product's sizes, options or wing types. */
export function GroupSelectorList<
  Size extends SizeEntry = never,
  Option extends OptionEntry = never,
  WingType extends WingTypeEntry = never,
>(props: GroupSelectorListProps<Size, Option, WingType>) {
  const {
    label,
    buttonLabel,
    style,
    testID,
    selectedButtonStyle,
    selectedTextStyle,
    labelBackgroundColor = colors.black,
    labelTextColor = colors.white,
    subTextStyle,
  } = props;
  const look = { selectedButtonStyle, selectedTextStyle, labelBackgroundColor, labelTextColor, subTextStyle };
  const choices = choicesOf(props);
  if (choices.length === 0) return null;

  return (
    <View style={style} testID={testID}>
      {label ? <Text style={styles.label}>{label}</Text> : null}
      <View testID="selectorRowContainer" style={styles.row}>
        {choices.map(({ key, text, ...choice }) => (
          <FlatButton
            key={key}
            {...look}
            {...choice}
            text={text || NO_NAME}
            label={choice.isSelected ? buttonLabel : undefined}
            style={styles.button}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { ...font('paragraph', '500'), fontSize: 12, textTransform: 'uppercase', marginVertical: 10 },
  // The row's background shows between the buttons, as the lines that divide them.
  row: { flexDirection: 'row', gap: 1, padding: 1, backgroundColor: colors.gray4 },
  button: { flex: 1, height: 'auto', minHeight: 44, padding: 2, borderRadius: 0 },
});
