import { CardTitle, UniversalSubheader6 } from '@corvane/ui-kit';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';

type Props = {
  title: string;
  testID?: string;
  /** Shown at the right end of the row. */
  children?: ReactNode;
};

const Title = byBrand({ [BRAND_IDS.Mervos]: UniversalSubheader6 }, CardTitle);

export function BagSectionHeader({ title, testID, children }: Props) {
  return (
    <View style={styles.row}>
      <Title role="heading" maxFontSizeMultiplier={1.1} testID={testID ?? `${title} - Subtitle`} style={styles.title}>
        {title}
      </Title>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 20,
    marginTop: byBrand({ [BRAND_IDS.Mervos]: 20 }, 30),
    marginBottom: 2,
  },
  title: { flexShrink: 1, textAlign: 'left' },
});
