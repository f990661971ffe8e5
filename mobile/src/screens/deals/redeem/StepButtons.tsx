import { StyleSheet, View } from 'react-native';
import { t } from '../../../locales/t';
import { FilledButton, OutlinedButton } from '../../../theme/shared/appButtons';
import type { DealFlow } from './useDealFlow';

export const primaryTextOf = ({ isLast }: DealFlow) =>
  isLast ? t('menu.productDetails.addToBag') : t('menu.productDetails.next');

export function StepButtons({ flow }: { flow: DealFlow }) {
  return (
    <View style={styles.row}>
      {flow.canGoBack ? <OutlinedButton text={t('common.back')} onPress={flow.goBack} style={styles.button} /> : null}
      <FilledButton text={primaryTextOf(flow)} isDisabled={!flow.canGoOn} onPress={flow.goOn} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  button: { flex: 1, height: 60 },
});
