import type { FilledModifierItem, GroupLimits } from '@corvane/core';
import { Text } from '@corvane/ui-kit';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { HeatMeterRow } from '../../../components/heat/HeatMeter';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';
import { createPriceCaloriesString } from '../../../utils/product/priceAndCalories';
import { ChoiceCard, type ChoiceCardProps } from './ChoiceCard';
import { RowStepper } from './RowStepper';
import type { RowActions } from './useWorkingSelection';

export type ModifierRowProps = Omit<ChoiceCardProps, 'productId' | 'onPress' | 'isSoldOut'> & {
  item: FilledModifierItem;
  group: GroupLimits;
  quantity: number;
  /** The price to show: 0 if the customer gets this item for free. Calculate it with `displayedItemPrice`. */
  price: number;
  actions: RowActions;
  /** The test id of the meter that shows how hot a sauce is. Without this id, `ModifierRow` shows no meter. */
  heatTestID?: string;
  /** True if the stepper's minus button is enabled. */
  canDecrease?: boolean;
  /** True if the stepper's plus button is enabled. If `undefined`, the row has no stepper. */
  canIncrease?: boolean;
};

/** The price and the calories. An item without a price only shows its calories. */
function subtitleOf({ calories }: FilledModifierItem, price: number) {
  if (price) return createPriceCaloriesString(price, calories, { pricePrefix: '+ ' });
  const count = Number(calories);
  return Number.isNaN(count) ? '' : t('menu.productDetails.calorieWithCount', { count });
}

/** A note that an item has run out, as a second line in a subtitle. */
export const SoldOutSubtitle = () => (
  <Text style={styles.soldOut}>{`\n${t('productDetails.temporaryUnavailable')}`}</Text>
);

type SoldOutNote = {
  /**
   * Shows that the item has run out, in the subtitle (`line`) or at the bottom (`strip`). `strip` also disables the
   * card.
   */
  soldOutNote?: 'strip' | 'line';
};

/** One row of a modifier list. Don't pass props that change with every press, because all rows would then rerender. */
export const ModifierRow = memo(function ModifierRow(props: ModifierRowProps & SoldOutNote) {
  const { item, group, quantity, price, actions, heatTestID, canDecrease, canIncrease, soldOutNote, ...card } = props;
  const { modifierProductId, displayName: name, heatIndex, heatIndexName } = item;

  return (
    <ChoiceCard
      {...card}
      productId={modifierProductId}
      isSoldOut={soldOutNote === 'strip'}
      title={name}
      subtitle={
        <>
          {subtitleOf(item, price)}
          {soldOutNote === 'line' ? <SoldOutSubtitle /> : null}
        </>
      }
      extendedRow={
        heatTestID ? <HeatMeterRow heatIndex={heatIndex} heatIndexName={heatIndexName} testID={heatTestID} /> : null
      }
      selected={quantity > 0}
      onPress={() => actions.onPress(item, group)}
    >
      {canIncrease === undefined ? null : (
        <RowStepper
          name={name}
          quantity={quantity}
          canDecrease={canDecrease}
          canIncrease={canIncrease}
          onDecrement={() => actions.onDecrement(item, group)}
          onIncrement={() => actions.onIncrement(item, group)}
        />
      )}
    </ChoiceCard>
  );
});

const styles = StyleSheet.create({
  soldOut: { color: palette.error.main },
});
