import type { FilledModifierItem } from '@corvane/core';
import { ProductTitle, StepperButton } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../../locales/t';
import type { TileActions } from './useTileActions';

type Props = {
  item: FilledModifierItem;
  quantity: number;
  canDecrease?: boolean;
  canIncrease?: boolean;
  actions: TileActions;
};

export function TileStepper({ item, quantity, canDecrease, canIncrease, actions }: Props) {
  const { displayName: name } = item;

  return (
    <View style={styles.row}>
      <StepperButton
        iconName="subtract"
        accessibilityLabel={t('menu.productDetails.modifyItemDecreaseLabel', { item: name })}
        testID={`minus-${name}`}
        disabled={!canDecrease}
        onPress={() => actions.onDecrement(item)}
      />
      <ProductTitle testID={`quantity-${name}`}>{quantity}</ProductTitle>
      <StepperButton
        iconName="add"
        accessibilityLabel={t('menu.productDetails.modifyItemAddLabel', { item: name })}
        testID={`plus-${name}`}
        disabled={!canIncrease}
        onPress={() => actions.onIncrement(item)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 4 },
});
