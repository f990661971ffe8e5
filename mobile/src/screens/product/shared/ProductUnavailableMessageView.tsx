import { Paragraph, ParagraphStrong } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { useIsServed } from '../../../hooks/menu/useIsServed';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';

type Props = { productId?: string; shouldShowProductSizeUnavailable?: boolean };

function useReason({ productId, shouldShowProductSizeUnavailable }: Props): [fact: string, rest: string] {
  const isServed = useIsServed(productId);
  if (!isServed) return [t('menu.productDetails.onlyAtCertainHours'), ''];
  return shouldShowProductSizeUnavailable
    ? [t('menu.productDetails.productSizeTemporarilyUnavailable'), t('menu.productDetails.chooseDifferentSize')]
    : [t('menu.productDetails.productIsTemporarilyUnavailable'), t('menu.productDetails.atThisLocation')];
}

/** Says that the product is served at other hours, or has run out, or only the size that is shown. */
export function ProductUnavailableMessageView(props: Props) {
  const [fact, rest] = useReason(props);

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
