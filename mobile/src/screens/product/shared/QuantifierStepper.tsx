import { Divider, ProductTitle, StepperButton, Subheader1 } from '@corvane/ui-kit';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';
import type { ProductQuantifier } from './useProductQuantifier';

const Count = byBrand({ [BRAND_IDS.Mervos]: Subheader1 }, ProductTitle);

export function QuantifierStepper({ quantifier }: { quantifier: ProductQuantifier }) {
  const { productQuantity, onIncrement, onDecrement, isIncreaseDisabled, isDecreaseDisabled } = quantifier;
  if (!quantifier.isProductQuantifierEnabled) return null;

  return (
    <View style={styles.stepper}>
      <StepperButton
        iconName="subtract"
        accessibilityLabel={t('menu.productDetails.decreaseQuantity')}
        disabled={isDecreaseDisabled}
        onPress={() => onDecrement(productQuantity)}
        style={styles.button}
      />
      <Divider vertical style={styles.line} />
      <Count testID="productQuantity" aria-live="polite" style={styles.count}>
        {productQuantity}
      </Count>
      <Divider vertical style={styles.line} />
      <StepperButton
        iconName="add"
        accessibilityLabel={t('menu.productDetails.increaseQuantity')}
        disabled={isIncreaseDisabled}
        onPress={() => onIncrement(productQuantity)}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  stepper: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 2,
    borderColor: palette.grey[4],
    backgroundColor: palette.common.white,
    ...byBrand<ViewStyle>({ [BRAND_IDS.Nobix]: { width: '45%', borderRadius: 100 } }, { width: '40%' }),
  },
  button: { flex: 1, width: 'auto', borderWidth: 0, backgroundColor: 'transparent' },
  line: { width: 2, height: 28 },
  count: { width: 45, textAlign: 'center' },
});
