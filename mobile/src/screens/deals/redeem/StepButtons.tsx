/*
 * Draws the buttons of a deal's step: an outlined one that goes back, if the flow allows it, and a
 * filled one that goes on. The flow passed in holds the state and the handlers.
 */
import { StyleSheet, View } from 'react-native';
import { useMissingChoice } from '../../../hooks/product/useMissingChoice';
import { t } from '../../../locales/t';
import { FilledButton, OutlinedButton } from '../../../theme/shared/appButtons';
import type { DealFlow } from './useDealFlow';

export const primaryTextOf = ({ isLast }: DealFlow) =>
  isLast ? t('menu.productDetails.addToBag') : t('menu.productDetails.next');

/** Nobix has its own buttons. */
export function StepButtons({ flow }: { flow: DealFlow }) {
  const missing = useMissingChoice(flow.item ? [flow.item] : [], (_item, selection) => flow.modify(selection));
  // While a choice is missing, a press runs `missing.choose` instead of `goOn`. `canGoOn` governs
  // the button in both cases.
  const primary = missing
    ? { text: missing.text, onPress: missing.choose }
    : { text: primaryTextOf(flow), onPress: flow.goOn };

  return (
    <View style={styles.row}>
      {flow.canGoBack ? (
        <OutlinedButton text={t('common.back')} sameControlAs="back" onPress={flow.goBack} style={styles.button} />
      ) : null}
      <FilledButton {...primary} isDisabled={!flow.canGoOn} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  button: { flex: 1, height: 60 },
});
