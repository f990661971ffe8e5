import { Icon, Text } from '@corvane/ui-kit';
import { type StyleProp, StyleSheet, type TextProps, View, type ViewStyle } from 'react-native';
import { colors } from '../../theme/colors/colors';
import { zaqColors } from '../../theme/colors/zaq';
import { subheaders } from '../../theme/sheets/subheaders';

const COLOR_OF_LEVEL = [zaqColors.sauceHeatLevelMild, zaqColors.sauceHeatLevelMedium, zaqColors.sauceHeatLevelHot];

type Props = { heatIndex?: number; size?: number; style?: StyleProp<ViewStyle> };

/** `heatIndex` is the number of flames. */
export function HeatMeter({ heatIndex = 0, size = 12, style }: Props) {
  const color = COLOR_OF_LEVEL[heatIndex - 1] ?? zaqColors.sauceHeatLevelWild;
  const levels = Array.from({ length: heatIndex }, (_, index) => index + 1);

  return (
    <View style={[styles.row, style]}>
      {levels.map((level) => (
        <Icon key={level} name="fire" size={size} color={color} style={styles.flame} />
      ))}
    </View>
  );
}

type RowProps = TextProps & { heatIndex?: number; heatIndexName?: string };

export function HeatMeterRow({ heatIndex, heatIndexName, style, ...textProps }: RowProps) {
  if (!heatIndex || !heatIndexName) return null;

  return (
    <View style={styles.row}>
      <HeatMeter heatIndex={heatIndex} />
      <Text {...textProps} style={[styles.name, style]}>
        {heatIndexName}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  flame: { margin: 1 },
  name: { ...subheaders.cardSubheader, flexShrink: 1, marginLeft: 2, color: colors.gray6 },
});
