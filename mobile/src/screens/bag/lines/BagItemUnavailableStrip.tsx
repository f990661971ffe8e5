import { ParagraphHint, ParagraphHintStrong } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { WarningIconMervos } from '../../../assets/images/drawings/signs';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { palette } from '../../../theme/colors/palette';
import { takesNoOrders } from './soldOut';

const TEXT_COLOR = byBrand({ [BRAND_IDS.Mervos]: 'error.secondary' }, 'error.main');

/** Says what keeps a line from being ordered, and what to do about it. */
export function BagItemUnavailableStrip({ canBeModified }: { canBeModified: boolean }) {
  const needsOtherStore = useAppSelector(takesNoOrders);
  const removal = needsOtherStore
    ? t('menu.productDetails.selectDifferentLocation')
    : t('bag.itemUnavailableDescription');
  const [cause, remedy] = canBeModified
    ? [t('bagChanges.selectionsUnavailable'), t('bagChanges.selectionsUnavailableDescription')]
    : [t('bag.itemUnavailableHeader'), removal];

  return (
    <View style={styles.strip}>
      <WarningIconMervos width={18} height={18} />
      <ParagraphHint color={TEXT_COLOR} style={styles.text}>
        <ParagraphHintStrong color="error.main">{cause}: </ParagraphHintStrong>
        {remedy}
      </ParagraphHint>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderBottomWidth: 1,
    borderColor: palette.grey[4],
    backgroundColor: palette.grey[1],
  },
  text: { flex: 1 },
});
