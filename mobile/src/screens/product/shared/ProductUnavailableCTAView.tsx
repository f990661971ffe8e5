import { Paragraph, ParagraphStrong } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { byBrand, isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { MEDIUM_BUTTON_HEIGHT } from '../../../config/constants/layout';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { FilledButton } from '../../../theme/shared/appButtons';
import { size } from '../../../theme/textStyle';
import { openStoreList } from '../../../utils/stores/openLocations';

export function ProductUnavailableCTAView({ isProductUnavailable }: { isProductUnavailable?: boolean }) {
  const hasStore = useAppSelector((state) => !!select.user.store(state));

  return (
    <View style={styles.block}>
      <View style={[styles.texts, hasStore && styles.oneLine]}>
        <ParagraphStrong testID="availabilityTitleText" style={styles.text}>
          {hasStore && isProductUnavailable
            ? t('menu.productDetails.itemNotAvailable')
            : t('menu.productDetails.orderingNotAvailable')}
        </ParagraphStrong>
        <Paragraph testID="availabilitySubTitleText" style={styles.text}>
          {hasStore ? t('menu.productDetails.atLocation') : t('menu.productDetails.untilLocation')}
        </Paragraph>
      </View>
      {isBrandIn(BRAND_IDS.ZAQ) ? null : (
        <FilledButton
          text={hasStore ? t('menu.productDetails.selectDifferentLocation') : t('menu.productDetails.selectLocation')}
          testID="PDP Select Different Location"
          onPress={() => openStoreList()}
          style={styles.button}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 16, marginTop: 20 },
  texts: { alignItems: 'center', justifyContent: 'center' },
  oneLine: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4 },
  text: byBrand({ [BRAND_IDS.ZAQ]: size(16, 24) }, size(14, 22)),
  button: { height: MEDIUM_BUTTON_HEIGHT },
});
