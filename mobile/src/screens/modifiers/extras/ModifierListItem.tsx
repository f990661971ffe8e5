import { type FilledModifierItem, isDeepEqual, type MenuProduct, type SelectedModifierGroup } from '@corvane/core';
import { BagItemComponents, type EActiveElement } from '@corvane/ui-kit';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeatMeterRow } from '../../../components/heat/HeatMeter';
import { useExtraDetails } from '../../../hooks/product/useExtraDetails';
import { useIsFullyAvailable } from '../../../hooks/product/useIsFullyAvailable';
import { useMissingChoiceText } from '../../../hooks/product/useMissingChoice';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';
import { UnderlinedButton } from '../../../theme/shared/appButtons';
import { createPriceCaloriesString } from '../../../utils/product/priceAndCalories';
import { joinParts } from '../../../utils/texts/joinParts';
import { ChoiceCard } from '../list/ChoiceCard';
import { SoldOutSubtitle } from '../list/ModifierRow';
import { RowStepper } from '../list/RowStepper';

type Props = {
  item: FilledModifierItem;
  quantity: number;
  ownChoices?: SelectedModifierGroup[];
  type: EActiveElement;
  /** The extra's price on the dish. `undefined` if the extra becomes a separate line in the bag. */
  price?: number;
  canDecrease?: boolean;
  /** If `undefined`, the card has no stepper. */
  canIncrease?: boolean;
  /** `openOptions` opens the extra's own choices, such as its size. `undefined` if the extra has run out. */
  onPress: (item: FilledModifierItem, openOptions?: () => void) => void;
  onDecrement: (item: FilledModifierItem) => void;
  onIncrement: (item: FilledModifierItem) => void;
  onOptionsSaved: (
    item: FilledModifierItem,
    ownChoices: SelectedModifierGroup[],
    variant?: Partial<MenuProduct>,
  ) => void;
};

/** `memo` needs `isDeepEqual`, because each press creates new `item` objects. */
export const ModifierListItem = memo(function ModifierListItem(props: Props) {
  const { item, quantity, ownChoices, type, price, canDecrease, canIncrease } = props;
  const { onPress, onDecrement, onIncrement, onOptionsSaved } = props;
  const selected = quantity > 0;
  const { modifierProductId: id, displayName: name, heatIndex, heatIndexName, isAvailable } = item;
  const { summary, hasOwnSections, hasVariants, rows, modify } = useExtraDetails({
    id,
    displayName: name,
    ownChoices,
    item,
    price,
    onModifiersChange: (choices, variant) => onOptionsSaved(item, choices, variant),
  });
  const missingChoiceText = useMissingChoiceText(id, ownChoices);
  const isFullyAvailable = useIsFullyAvailable(id);
  // If an ingredient of the shown size is sold out, customers may choose another size.
  const isOrderable = isAvailable && (isFullyAvailable || hasVariants);
  const modifyText = t('menu.productDetails.modifyModifier');

  return (
    <ChoiceCard
      productId={id}
      title={name}
      subtitle={
        <>
          {createPriceCaloriesString(summary.totalPrice, summary.totalCalories, { pricePrefix: '+ ' })}
          {isOrderable ? null : <SoldOutSubtitle />}
        </>
      }
      extendedRow={
        <HeatMeterRow
          heatIndex={heatIndex}
          heatIndexName={heatIndexName}
          testID={`${name} - extrasModifierHeatMeter`}
        />
      }
      type={type}
      selected={selected}
      disabled={!isAvailable || (!isOrderable && !selected)}
      isRequiredSelectionIncomplete={!!missingChoiceText}
      missingModifierGroupsError={missingChoiceText}
      onPress={() => onPress(item, isOrderable ? modify : undefined)}
    >
      {selected && rows.items.length > 0 ? (
        <View style={styles.choices}>
          <BagItemComponents removePrice isCombo shortenIngredientsList {...rows} />
        </View>
      ) : null}
      {selected && (hasOwnSections || hasVariants) ? (
        <UnderlinedButton
          text={modifyText}
          aria-label={joinParts([modifyText, name], ' ')}
          testID={`${name} - extrasModify`}
          onPress={modify}
          style={styles.modify}
        />
      ) : null}
      {selected && canIncrease !== undefined ? (
        <RowStepper
          name={name}
          quantity={quantity}
          canDecrease={canDecrease}
          canIncrease={canIncrease}
          onDecrement={() => onDecrement(item)}
          onIncrement={() => onIncrement(item)}
        />
      ) : null}
    </ChoiceCard>
  );
}, isDeepEqual);

const styles = StyleSheet.create({
  // Align the chosen options with the texts beside the extra's picture.
  choices: { marginLeft: 118, marginTop: -12, marginBottom: 10 },
  modify: { borderTopWidth: 1, borderTopColor: palette.grey[4] },
});
