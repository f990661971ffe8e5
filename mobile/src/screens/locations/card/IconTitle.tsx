import { Icon, Subheader1, Subheader3 } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { colors } from '../../../theme/colors/colors';
import { capitalized, size } from '../../../theme/textStyle';

type IconTitleProps = { title?: string; iconText: number; isHighlighted: boolean };

/** The pin shows the restaurant's number in the list. */
export function IconTitle({ title, iconText, isHighlighted }: IconTitleProps) {
  const color = isHighlighted ? colors.primary : colors.primary2;

  return (
    <View style={styles.row}>
      <View style={styles.pin}>
        <Icon name="location-pin-filled" size={28} color={color} />
        <View style={[styles.plug, { backgroundColor: color }]} />
        <Subheader3
          testID={`storeListNumber - ${iconText}`}
          allowFontScaling={false}
          style={[styles.number, iconText > 9 ? size(12, 22) : size(14, 22)]}
        >
          {iconText}
        </Subheader3>
      </View>
      <Subheader1 style={[styles.title, { color }]}>{title}</Subheader1>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 2, marginLeft: -4 },
  // The pin is taller than the title, and would push the next lines down.
  pin: { marginTop: -3 },
  // Fills the hole in the pin's icon, behind the number.
  plug: { position: 'absolute', top: 5, left: 7, width: 14, height: 14, borderRadius: 7 },
  number: { position: 'absolute', top: 0, left: 0, right: 0, textAlign: 'center', color: colors.white },
  title: { flexShrink: 1, lineHeight: 25, ...capitalized },
});
