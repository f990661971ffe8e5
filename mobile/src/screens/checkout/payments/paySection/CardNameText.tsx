/*
 * Shows a payment card as one row, the name followed by its number, with the same text reused as
 * the row's accessibility label and test ID.
 */
import { Text } from '@corvane/ui-kit';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { palette } from '../../../../theme/colors/palette';

type Props = {
  cardName: string;
  preferredMaskedCardNumber: string;
  textStyle: StyleProp<TextStyle>;
  withUnderline?: boolean;
  testIdPostfix?: string;
};

/** A long name is cut off, so that the card's number always shows. */
export function CardNameText(props: Props) {
  const { cardName, preferredMaskedCardNumber, textStyle, withUnderline, testIdPostfix = 'Credit Card' } = props;
  // The label holds the full name even when the screen cuts it. For example, the name 'Ann' and
  // the number '1234' give 'Ann 1234 - Credit Card'.
  const label = `${cardName} ${preferredMaskedCardNumber} - ${testIdPostfix}`;

  return (
    <View accessibilityLabel={label} testID={label} style={[styles.row, withUnderline && styles.underline]}>
      <Text numberOfLines={1} style={[styles.name, textStyle]}>
        {cardName}
      </Text>
      <Text style={textStyle}>{preferredMaskedCardNumber}</Text>
    </View>
  );
}

/**
 * Just the name has flexShrink, so it gives up width before the number does. The underline is a
 * border on the row, so one unbroken line runs below the name, the gap and the number.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, flexShrink: 1, maxWidth: '100%' },
  name: { flexShrink: 1 },
  underline: { borderBottomWidth: 1, borderColor: palette.common.black },
});
