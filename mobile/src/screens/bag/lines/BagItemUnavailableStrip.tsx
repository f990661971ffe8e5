import { ParagraphHint, ParagraphHintStrong } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { WarningIconMervos } from '../../../assets/images/drawings/signs';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';

const TEXT_COLOR = byBrand({ [BRAND_IDS.Mervos]: 'error.secondary' }, 'error.main');

/** Says what keeps a line from being ordered, and what to do about it. */
export function BagItemUnavailableStrip({ canBeModified }: { canBeModified: boolean }) {
  return (
    <View style={styles.strip}>
      <WarningIconMervos width={18} height={18} />
      <ParagraphHint color={TEXT_COLOR} style={styles.text}>
        <ParagraphHintStrong color="error.main">
          {canBeModified ? t('bagChanges.selectionsUnavailable') : t('bag.itemUnavailableHeader')}:{' '}
        </ParagraphHintStrong>
        {canBeModified ? t('bagChanges.selectionsUnavailableDescription') : t('bag.itemUnavailableDescription')}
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
