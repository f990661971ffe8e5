import { CardTitle, LARGEST_SCALE_OF_NAMES } from '@corvane/ui-kit';
import { StyleSheet, type TextStyle } from 'react-native';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { asWritten, upper } from '../../../theme/textStyle';

export function SectionTitle({ children }: { children: string }) {
  return (
    <CardTitle
      role="heading"
      maxFontSizeMultiplier={LARGEST_SCALE_OF_NAMES}
      testID={`${children} -subTitle`}
      style={styles.title}
    >
      {children}
    </CardTitle>
  );
}

const styles = StyleSheet.create({
  title: { textAlign: 'left', ...byBrand<TextStyle>({ [BRAND_IDS.Nobix]: asWritten }, upper) },
});
