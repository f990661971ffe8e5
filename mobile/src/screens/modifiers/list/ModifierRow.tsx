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
  /** 0 if the customer gets this item for free. Calculate this price with `displayedItemPrice`. */
  price: number;
  actions: RowActions;
  /** The test id of a sauce's heat meter. Without this id, the row has no meter. */
  heatTestID?: string;
  canDecrease?: boolean;
  /** If `undefined`, the row has no stepper. */
  canIncrease?: boolean;
};

function subtitleOf({ calories }: FilledModifierItem, price: number) {
  if (price) return createPriceCaloriesString(price, calories, { pricePrefix: '+ ' });
  const count = Number(calories);
  return Number.isNaN(count) ? '' : t('menu.productDetails.calorieWithCount', { count });
}

export const SoldOutSubtitle = () => (
  <Text style={styles.soldOut}>{`\n${t('productDetails.temporaryUnavailable')}`}</Text>
);

type SoldOutNote = {
  /** `line` is a note in the subtitle. `strip` is a note at the bottom, and also disables the card. */
  soldOutNote?: 'strip' | 'line';
};

/** Don't pass props that change with every press, because all rows would then rerender. */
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
