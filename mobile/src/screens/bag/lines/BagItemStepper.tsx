/*
 * Renders the row that changes the quantity of a bag line and, except at one brand, also removes
 * or modifies the line. It keeps no state: the quantity comes in as a prop, presses go out through
 * callbacks, and a new number appears when the parent renders again. The lower limit is checked
 * here, but the caller decides about the upper one.
 */
import { Divider, ProductTitle, patchTestId, StepperButton, Subheader1 } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { byBrand, isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { quantityRange } from '../../../hooks/bag/quantityLimits';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';
import { UnderlinedButton } from '../../../theme/shared/appButtons';

type Props = {
  name: string;
  quantity: number;
  isAddDisabled: boolean;
  onPressIncrement: () => void;
  onPressDecrement: () => void;
  onPressRemove: () => void;
  onPressModify: () => void;
};

/**
 * Chosen once when the module loads, so the component type stays the same between renders and
 * React keeps the text mounted.
 */
const Quantity = byBrand({ [BRAND_IDS.Mervos]: Subheader1 }, ProductTitle);

/** At `Nobix`, `BagItemFooterRow` shows "Remove" and "Modify" as links. */
const hasSideButtons = !isBrandIn(BRAND_IDS.Nobix);

export function BagItemStepper(props: Props) {
  const { name, quantity, isAddDisabled, onPressIncrement, onPressDecrement, onPressRemove, onPressModify } = props;
  // At the minimum, the minus button is disabled, so going below it takes the separate remove
  // button or link. The `<=` also covers a quantity that is already too low.
  const isMinimum = quantity <= quantityRange.min;

  // The focus stays on the pressed button, so `aria-live` is needed for a screen reader to
  // announce the new quantity.
  return (
    <View style={styles.row}>
      {hasSideButtons ? (
        <>
          <UnderlinedButton
            text={t('bag.removeProductTitle')}
            testID={`${name}-remove`}
            onPress={onPressRemove}
            style={styles.side}
          />
          <Divider vertical color="grey.4" />
        </>
      ) : null}

      <StepperButton
        iconName="subtract"
        accessibilityLabel={t('bag.decrease', { name })}
        testID={patchTestId(`${name} - itemMinus`, isMinimum)}
        disabled={isMinimum}
        onPress={onPressDecrement}
        style={styles.step}
      />
      <View aria-live="polite" style={[styles.quantity, !hasSideButtons && styles.ruledQuantity]}>
        <Quantity testID={`${name} - itemQuantity`}>{quantity}</Quantity>
      </View>
      <StepperButton
        iconName="add"
        accessibilityLabel={t('bag.increase', { name })}
        testID={patchTestId(`${name} - itemPlus`, isAddDisabled)}
        disabled={isAddDisabled}
        onPress={onPressIncrement}
        style={styles.step}
      />

      {hasSideButtons ? (
        <>
          <Divider vertical color="grey.4" />
          <UnderlinedButton
            text={t('bag.modifyProductTitle')}
            testID={`${name} - modify`}
            onPress={onPressModify}
            style={styles.side}
          />
        </>
      ) : null}
    </View>
  );
}

/**
 * With side buttons, the widths are shared as 3 : 2 : 2 : 2 : 3. Without them, it's 2 : 3 : 2, and
 * `ruledQuantity` draws the lines that the dividers would otherwise provide.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderTopWidth: 1, borderColor: palette.grey[4] },
  side: { flex: 3 },
  step: { flex: 2 },
  quantity: { flex: 2, alignItems: 'center', justifyContent: 'center' },
  ruledQuantity: { flex: 3, borderLeftWidth: 1, borderRightWidth: 1, borderColor: palette.grey[4] },
});
