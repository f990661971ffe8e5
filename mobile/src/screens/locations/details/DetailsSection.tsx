/*
 * Lays out one titled block of the restaurant's details: a heading in the brand's style, with the
 * caller's content below it. The brand's component and styles are chosen once, when the module
 * loads, so a render only puts them together.
 */
import { os } from '@corvane/platform';
import { type AnyStyle, CardTitle, HeaderTwo } from '@corvane/ui-kit';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { colors } from '../../../theme/colors/colors';
import { capitalized, upper } from '../../../theme/textStyle';

const SecondaryTitle = byBrand({ [BRAND_IDS.ZAQ]: CardTitle }, HeaderTwo);

type DetailsSectionProps = { title: string; titleTestID: string; testID?: string; children: ReactNode };

export function DetailsSection({ title, titleTestID, testID, children }: DetailsSectionProps) {
  return (
    <View testID={testID} style={styles.section}>
      <SecondaryTitle role="heading" testID={titleTestID} style={heading}>
        {title}
      </SecondaryTitle>
      {children}
    </View>
  );
}

/**
 * Only the heading's text style varies here. On iOS the Mervos font also needs weight '900',
 * elsewhere 'normal'; brands without an entry get plain `upper`.
 */
const heading = byBrand<AnyStyle>(
  {
    [BRAND_IDS.Mervos]: { ...upper, fontFamily: 'MervosSirloin-Regular', fontWeight: os === 'ios' ? '900' : 'normal' },
    [BRAND_IDS.Nobix]: { ...capitalized, lineHeight: 28, color: colors.primary2 },
  },
  upper,
);

const styles = StyleSheet.create({
  section: { marginHorizontal: 20, paddingTop: byBrand({ [BRAND_IDS.Nobix]: 30 }, 24), paddingBottom: 8 },
});
