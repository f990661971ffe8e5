import { StyleSheet, View } from 'react-native';
import { t } from '../../../locales/t';
import { FilledButton, OutlinedButton } from '../../../theme/shared/appButtons';
import type { DealFlow } from './useDealFlow';
import { useMissingChoice } from './useMissingChoice';

export const primaryTextOf = ({ isLast }: DealFlow) =>
  isLast ? t('menu.productDetails.addToBag') : t('menu.productDetails.next');

export function StepButtons({ flow }: { flow: DealFlow }) {
  const missing = useMissingChoice(flow);
  const primary = missing
    ? { text: t('menu.productDetails.chooseModifier', { groupName: missing.groupName }), onPress: missing.choose }
    : { text: primaryTextOf(flow), onPress: flow.goOn };

  return (
    <View style={styles.row}>
      {flow.canGoBack ? <OutlinedButton text={t('common.back')} onPress={flow.goBack} style={styles.button} /> : null}
      <FilledButton {...primary} isDisabled={!flow.canGoOn} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  button: { flex: 1, height: 60 },
});
