import { ParagraphHint } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { WarningIconMervos } from '../../../assets/images/drawings/signs';
import { palette } from '../../../theme/colors/palette';

/** Says that a part of the product is unavailable, such as a combo's drink. */
export function ProductWarningLabel({ text }: { text: string }) {
  return (
    <View style={styles.row}>
      <WarningIconMervos width={18} height={18} />
      <ParagraphHint style={styles.text}>{text}</ParagraphHint>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, marginVertical: 8 },
  text: { flexShrink: 1, fontSize: 14, color: palette.error.main },
});
