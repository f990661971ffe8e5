/*
 * Renders one row of buttons from whichever of three lists has entries and marks the entry that
 * matches `selectedGroup`. `choicesOf` turns that list into uniform `Choice` objects, so the
 * component draws sizes, options and wing types in the same way. No selection is stored here: a
 * press only calls the caller's handler, and the mark moves once the caller passes another
 * `selectedGroup`.
 */
import { showMyEmoji } from '@corvane/core';
import { FlatButton, type FlatButtonProps, Text } from '@corvane/ui-kit';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '../../theme/colors/colors';
import { font } from '../../theme/textStyle';

type Entry = {
  id?: string;
  modifierProductId?: string;
  displayName?: string;
  size?: string;
  sizeGroupName?: string;
  defaultPrice?: number;
};

export type GroupSelectorListProps<WingType> = Pick<
  FlatButtonProps,
  'selectedButtonStyle' | 'selectedTextStyle' | 'labelBackgroundColor' | 'labelTextColor' | 'subTextStyle'
> & {
  label?: string;
  /** Only one list is shown: the first of `productGroup`, `optionProducts` and `wingTypeGroup` that isn't empty. */
  productGroup?: readonly Entry[];
  optionProducts?: readonly Entry[];
  wingTypeGroup?: readonly WingType[];
  /** The selected entry's `size`, its `id` (for an option) or its `modifierProductId` (for a type of wings). */
  selectedGroup?: string;
  /** Called with the product id of a size or an option. */
  onPress?: (id: string) => void;
  onWingTypePress?: (entry: WingType) => void;
  /** A small tag on the selected button, such as "+6 free". */
  buttonLabel?: string;
  getSubText?: (entry: Entry) => string | undefined;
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

function choicesOf<WingType extends Entry>(props: GroupSelectorListProps<WingType>): Choice[] {
  // The default for `selectedGroup` is a string, so an entry whose `size` or id is undefined isn't
  // marked when the caller passes nothing.
  const { productGroup, optionProducts, wingTypeGroup = [], selectedGroup = '', getSubText } = props;

  // The `testID` changes with the selection: a size named "Large" has "Large" at first and
  // "selected-Large" once it is selected.
  const productChoice = (entry: Entry, text = '', isSelected = false): Choice => ({
    key: entry.id,
    text,
    subText: getSubText?.(entry),
    isSelected,
    testID: isSelected ? `selected-${text}` : text,
    // An entry without an `id` still gets a button, but pressing it calls nothing.
    onPress: () => entry.id && props.onPress?.(entry.id),
  });

  // A size is compared by its `size`, while a press reports its `id`. The two values aren't
  // interchangeable, unlike for an option, where `id` serves both purposes.
  if (productGroup?.length)
    return productGroup.map((size) => productChoice(size, size.sizeGroupName, size.size === selectedGroup));
  if (optionProducts?.length)
    return optionProducts.map((option) => productChoice(option, option.displayName, option.id === selectedGroup));
  // Here the handler gets the whole entry instead of an id, and the buttons share one `testID`
  // whether they are selected or not.
  return wingTypeGroup.map((entry) => ({
    key: entry.modifierProductId,
    text: entry.displayName,
    subText: getSubText?.(entry),
    isSelected: entry.modifierProductId === selectedGroup,
    testID: 'wingTypeButton',
    onPress: () => props.onWingTypePress?.(entry),
  }));
}

/** A row of buttons, for example for a product's sizes. */
export function GroupSelectorList<WingType extends Entry>(props: GroupSelectorListProps<WingType>) {
  const { label, buttonLabel, style, testID, selectedButtonStyle, selectedTextStyle, subTextStyle } = props;
  const { labelBackgroundColor = colors.black, labelTextColor = colors.white } = props;
  const look = { selectedButtonStyle, selectedTextStyle, labelBackgroundColor, labelTextColor, subTextStyle };
  const choices = choicesOf(props);
  if (choices.length === 0) return null;

  return (
    <View {...(label && { role: 'group', 'aria-label': label })} style={style} testID={testID}>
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

/**
 * `flex: 1` divides the row evenly, so each of three choices takes a third. `minHeight` lets a
 * button grow beyond 44 if its text needs more lines.
 */
const styles = StyleSheet.create({
  label: { ...font('paragraph', '500'), fontSize: 12, textTransform: 'uppercase', marginVertical: 10 },
  // The background looks like dividers between the buttons.
  row: { flexDirection: 'row', gap: 1, padding: 1, backgroundColor: colors.gray4 },
  button: { flex: 1, height: 'auto', minHeight: 44, padding: 2, borderRadius: 0 },
});
