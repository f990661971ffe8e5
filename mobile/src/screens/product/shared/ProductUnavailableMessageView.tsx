import { Paragraph, ParagraphStrong } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';
import type { ProductAvailability } from './pageRules';

function reasonFor(state: ProductAvailability): [fact: string, rest: string] {
  if (state === 'otherHours') return [t('menu.productDetails.onlyAtCertainHours'), ''];
  return state === 'otherSize'
    ? [t('menu.productDetails.productSizeTemporarilyUnavailable'), t('menu.productDetails.chooseDifferentSize')]
    : [t('menu.productDetails.productIsTemporarilyUnavailable'), t('menu.productDetails.atThisLocation')];
}

export function ProductUnavailableMessageView({ state }: { state: ProductAvailability }) {
  const [fact, rest] = reasonFor(state);

  return (
    <ParagraphStrong style={styles.message}>
      <ParagraphStrong testID={fact} style={styles.fact}>
        {fact}
      </ParagraphStrong>
      <Paragraph testID={` ${rest}`}>{` ${rest}`}</Paragraph>
    </ParagraphStrong>
  );
}

const styles = StyleSheet.create({
  message: { marginVertical: 20, textAlign: 'center' },
  fact: { color: byBrand({ [BRAND_IDS.Nobix]: palette.primary.main }, palette.error.main) },
});
