import { Divider, Text, TipsNew } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { reviewStyles } from '../../../components/review/reviewStyles';
import { isBrandIn } from '../../../config/brand';
import { CHECKOUT_NOBIX_ONLY_FEATURE } from '../../../config/features/checkout';
import { useCheckoutHeaders } from '../../../hooks/experiments/checkoutExperiments';
import { t } from '../../../locales/t';
import type { useTips } from './useTips';

type Props = ReturnType<typeof useTips> & { isDelivery: boolean };

export function TipSection({ tips, selectedTip, tipError, onSetTipHandler, isDelivery }: Props) {
  const { addDriverTipOptimizely, addTipByOptimizely } = useCheckoutHeaders();
  if (!tips) return null;

  const label = isDelivery && isBrandIn(CHECKOUT_NOBIX_ONLY_FEATURE) ? addDriverTipOptimizely : addTipByOptimizely;
  return (
    <View style={styles.section}>
      <Divider color="grey.4" />
      <Text testID={t('reviewOrder.addTip')} style={[reviewStyles.text, reviewStyles.total]}>{`${label}:`}</Text>
      <View testID="tips">
        <TipsNew
          tips={tips}
          selectedTip={selectedTip}
          error={tipError}
          changeTipText={t('reviewOrder.changeTipText')}
          onSetTip={onSetTipHandler}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12, marginBottom: 20 },
});
