/*
 * Draws a minus button, the current quantity and a plus button in one row. It keeps no count of
 * its own: a press only calls the caller's handler, and the new number comes back as `quantity`.
 */
import { StepperButton, Subheader2 } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';

type Props = {
  name?: string;
  quantity: number;
  /**
   * Leaving out this flag or `canIncrease` disables the matching button, because `undefined`
   * counts as "no" in `!canDecrease`.
   */
  canDecrease?: boolean;
  canIncrease?: boolean;
  onDecrement: () => void;
  onIncrement: () => void;
};

export function RowStepper({ name, quantity, canDecrease, canIncrease, onDecrement, onIncrement }: Props) {
  // The label contains the item's name, so that a screen reader can tell the buttons of different
  // rows apart. It is the test id as well.
  const lessLabel = t('menu.productDetails.modifyItemDecreaseLabel', { item: name });
  const moreLabel = t('menu.productDetails.modifyItemAddLabel', { item: name });

  return (
    <View style={styles.stepper}>
      <StepperButton
        iconName="subtract"
        accessibilityLabel={lessLabel}
        testID={lessLabel}
        disabled={!canDecrease}
        onPress={onDecrement}
      />
      <Subheader2 testID={`quantity-${name}`} aria-live="polite" style={styles.count}>
        {quantity}
      </Subheader2>
      <StepperButton
        iconName="add"
        accessibilityLabel={moreLabel}
        testID={moreLabel}
        disabled={!canIncrease}
        onPress={onIncrement}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  stepper: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderTopColor: palette.grey[4],
  },
  count: { width: 80, textAlign: 'center' },
});
