/*
 * Draws a waiting state: a looping spinner above two centred texts, the second with `role="alert"`
 * so that screen readers can announce it; it has no props and no state, so whoever renders it
 * decides when it comes and goes.
 */
import { HeaderTwo, LoopingAnimation, Paragraph } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { NobixSpinnerAnimation } from '../../../../assets/animations/spinners';
import { t } from '../../../../locales/t';

/** Despite the name, replaces the gift card form instead of overlaying it. */
export const GiftCardLoadingOverlay = () => (
  <View style={styles.box}>
    <LoopingAnimation source={NobixSpinnerAnimation} testID="modalLoader" style={styles.spinner} />
    <HeaderTwo color="primary.main" textAlign="center" testID="modalSubtitle">
      {t('common.pleaseWait')}
    </HeaderTwo>
    <Paragraph role="alert" textAlign="center" testID="modalTitle">
      {t('checkout.payWithGiftCardModal.loaderTitle')}
    </Paragraph>
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 12, paddingVertical: 40 },
  spinner: { width: 77, height: 77 },
});
