import { PrimaryButton, SecondaryButton, useToastOptions } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Condiments } from '../../components/condiments/Condiments';
import { Screen } from '../../components/screen/Screen';
import type { CondimentCounts } from '../../config/navigation/params/product';
import { useCondimentsState } from '../../hooks/product/useCondimentsState';
import { useStoreInfoForLogEvents } from '../../hooks/stores/useStoreInfoForLogEvents';
import { t } from '../../locales/t';
import { palette } from '../../theme/colors/palette';

export function CondimentsModal() {
  const [counts, setCounts] = useState<CondimentCounts>({});
  const state = useCondimentsState([], counts, setCounts);
  const toastOptions = useToastOptions({ useBottomCTAOffset: true, extraOffset: 10 });
  const { logMultipleProductsAddToBag } = useStoreInfoForLogEvents();

  const { goBack } = useNavigation();

  function add() {
    logMultipleProductsAddToBag(state.withChangedCondiments().productsWithOptionalCondiments);
    state.applyCondiments();
    goBack();
  }

  const buttons = (
    <View style={styles.buttons}>
      <SecondaryButton
        text={t('menu.productDetails.cancelButton')}
        testID="bag-choose-condiments-cancel"
        onPress={goBack}
        style={styles.button}
      />
      <PrimaryButton
        text={t('menu.productDetails.addToBag')}
        testID="bag-choose-condiments-add-to-bag"
        onPress={add}
        style={styles.button}
      />
    </View>
  );

  return (
    <Screen scroll footer={buttons} style={styles.page}>
      <View testID="bag-add-condiments" style={styles.content}>
        {state.condiments.length > 0 ? (
          <Condiments {...state} toastOptions={toastOptions} hasTitle={false} hideDrinkCarriers />
        ) : null}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: palette.common.white },
  content: { paddingHorizontal: 20, paddingBottom: 20 },
  buttons: { flexDirection: 'row', gap: 10, paddingHorizontal: 20, paddingVertical: 10 },
  button: { flex: 1, paddingHorizontal: 8 },
});
