/*
 * Shows a section heading and, unless `subheaderText` is empty or missing, a smaller text beside
 * it on the same baseline.
 */
import { Text } from '@corvane/ui-kit';
import { StyleSheet, type TextProps, View } from 'react-native';
import { colors } from '../../../theme/colors/colors';
import { subheaders } from '../../../theme/sheets/subheaders';
import { font, size, upper } from '../../../theme/textStyle';

type Props = TextProps & { headerText?: string; subheaderText?: string };

/**
 * The remaining text props go to the heading only. `style` is taken out and merged after
 * `styles.title`, so it can override single values without losing the rest of the title style.
 */
export function SectionHeaderExtended({ headerText, subheaderText, style, ...titleProps }: Props) {
  return (
    <View style={styles.row}>
      <Text role="heading" {...titleProps} style={[styles.title, style]}>
        {headerText}
      </Text>
      {subheaderText ? <Text style={styles.count}>{subheaderText}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', alignItems: 'baseline', paddingTop: 14, paddingBottom: 9 },
  title: { ...subheaders.modificationSection, ...upper, flexShrink: 1 },
  count: { ...font('paragraph'), ...size(14, 18), marginLeft: 4, color: colors.gray6 },
});
